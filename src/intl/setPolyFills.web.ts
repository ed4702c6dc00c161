/** Browsers need no polyfills. */
export const setPolyFills = (_language: string): void => undefined;
