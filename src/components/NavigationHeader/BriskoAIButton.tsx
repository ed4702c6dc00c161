/** Opens the assistant, for those who may use it; its own work draws it. */
export const BriskoAIButton = () => null;
