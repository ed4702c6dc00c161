/** Web pages use live regions instead. */
export const announce = (_message: string, _isLasting?: boolean): void => undefined;
