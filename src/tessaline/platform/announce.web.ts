/** The live regions of the page speak for themselves. */
export const announce = (_message: string, _isLasting?: boolean): void => undefined;
