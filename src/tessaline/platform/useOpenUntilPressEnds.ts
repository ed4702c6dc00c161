/** For elements that are open only while their field is focused. Phones keep the focus during a press. */
export const useOpenUntilPressEnds = (isOpen: boolean): boolean => isOpen;
