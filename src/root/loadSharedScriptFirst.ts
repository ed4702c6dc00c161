/** A phone holds all of the app's script. */
export const loadSharedScriptFirst = (): void => undefined;
