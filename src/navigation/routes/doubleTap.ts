/** Longer than the pause within a double tap, shorter than between two presses that are meant. */
export const DOUBLE_TAP = 300;
