/** Phones have none. */
export const useArrowKeys = (_turn: (step: -1 | 1) => void): void => undefined;
