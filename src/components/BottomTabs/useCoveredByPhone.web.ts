/** A browser has its buttons outside the page. */
export const useCoveredByPhone = (): number => 0;
