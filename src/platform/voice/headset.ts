/** Only Android asks for it. */
export const allowHeadset = async (): Promise<void> => undefined;
