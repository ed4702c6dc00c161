/** Browsers have no keyboard of the app's. */
export const afterKeyboard = (go: () => void): void => go();
