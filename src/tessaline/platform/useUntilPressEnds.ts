/** For what stands open only while its field has the cursor: a press elsewhere leaves that to phones' fields. */
export const useUntilPressEnds = (isOpen: boolean): boolean => isOpen;
