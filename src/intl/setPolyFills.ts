export const setPolyFills = (_language: string): void => undefined;
