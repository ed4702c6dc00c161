/** The first character in upper case; the rest stays. */
export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
