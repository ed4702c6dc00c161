/** Phones keep the caret's distance from the end when a field's text is rewritten. */
export const keepCaret = (_typed: string, _shown: string): void => undefined;
