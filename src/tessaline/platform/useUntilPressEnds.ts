/**
 * For elements that are open only while their field is focused. On phones, a press elsewhere doesn't take the focus at
 * once.
 */
export const useUntilPressEnds = (isOpen: boolean): boolean => isOpen;
