interface Change {
	startAt?: string | null;
	endAt?: string | null;
	includesUnscheduled?: boolean | null;
}

export interface ScheduleRefresh {
	/** The first and the last instant of the range that the caller shows. */
	startAt: Date;
	endAt: Date;
	refetch: () => unknown;
	showUnscheduled?: boolean;
}

export const isBeforeOrEqual = (a: Date, b: Date): boolean => +a <= +b;
export const isAfterOrEqual = (a: Date, b: Date): boolean => +a >= +b;

/** Whether a change overlaps the range; a single common instant is enough. */
export const occursWithin = (
	rangeStart: Date,
	rangeEnd: Date,
	changeStart: Date,
	changeEnd: Date,
): boolean => isBeforeOrEqual(changeStart, rangeEnd) && isAfterOrEqual(changeEnd, rangeStart);

function isInRange(change: Change, rangeStart: Date, rangeEnd: Date): boolean {
	if (!change.startAt) return false;
	const changeStart = new Date(change.startAt);
	// Without an end date it continues indefinitely.
	if (!change.endAt) return isBeforeOrEqual(changeStart, rangeEnd);
	return occursWithin(rangeStart, rangeEnd, changeStart, new Date(change.endAt));
}

/** Refetches if a schedule change affects the caller. */
export function handleScheduleViewRefresh({
	startAt,
	endAt,
	refetch,
	showUnscheduled,
	subscriptionDidChangePayload: change,
}: ScheduleRefresh & { subscriptionDidChangePayload: Change | null | undefined }): void {
	if (!change) return;
	const affectsUnscheduled = showUnscheduled && change.includesUnscheduled;
	if (affectsUnscheduled || isInRange(change, startAt, endAt)) refetch();
}
