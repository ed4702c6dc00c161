/** Whether one of the signed-in person's own clocks runs; so far none does. */
export const useHasRunningTimers = (): boolean => false;
