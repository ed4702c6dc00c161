/** Web pages use live regions instead. */
export const announceOnPhone = (_message: string, _options?: object): void => undefined;
