/** A phone's build has only one script. */
export const loadSharedScriptFirst = (): void => undefined;
