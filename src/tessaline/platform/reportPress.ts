/**
 * Reports a press to the analytics. The name is one that we have set, or only the element's type, since its text may
 * contain a client's data.
 */
export const reportPress = (name: string): void => globalThis.TESSALINE_ENV?.pressed?.(name);
