/** A browser's buttons are outside the page. */
export const useCoveredByPhone = (): number => 0;
