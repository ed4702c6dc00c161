/**
 * Whether the user is at work for the day, by the running entry and what this phone knows. A visit's timer may also run
 * for a user who hasn't clocked in.
 */
export const isAtWork = (
	runningEntry: { visit?: unknown } | undefined,
	isClockedIn: boolean,
): boolean => runningEntry !== undefined && (!runningEntry.visit || isClockedIn);
