/**
 * Tells whoever counts presses. The name is one that we gave, or only says what kind of thing it was: the words on it may
 * be a client's.
 */
export const tellPress = (name: string): void => globalThis.TESSALINE_ENV?.pressed?.(name);
