/** A browser's buttons are outside the page. */
export const useSystemBarPadding = (): number => 0;
