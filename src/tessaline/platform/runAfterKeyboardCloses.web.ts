/** Browsers have no keyboard of the app's. */
export const runAfterKeyboardCloses = (action: () => void): void => action();
