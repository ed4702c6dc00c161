/** Phones have no arrow keys. */
export const useArrowKeys = (_turn: (step: -1 | 1) => void): void => undefined;
