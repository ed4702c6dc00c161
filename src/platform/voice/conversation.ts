/** Whether a conversation with the voice assistant is running. Only then do players leave the audio session alone. */
export const conversation = { isRunning: false };
