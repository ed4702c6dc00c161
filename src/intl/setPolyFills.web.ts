/** Browsers bring all of it. */
export const setPolyFills = (_language: string): void => undefined;
