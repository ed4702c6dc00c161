/** Only Android needs a permission. */
export const allowHeadset = async (): Promise<void> => undefined;
