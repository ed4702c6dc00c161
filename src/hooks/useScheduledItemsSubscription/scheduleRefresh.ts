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

/** Refetches if a schedule change affects the caller. */
export function handleScheduleViewRefresh({
	startAt,
	endAt,
	refetch,
	showUnscheduled,
	subscriptionDidChangePayload: change,
}: ScheduleRefresh & { subscriptionDidChangePayload: Change | null | undefined }): void {
	if (!change) return;
	const isUnscheduled = Boolean(showUnscheduled && change.includesUnscheduled);
	const touches = () => {
		if (!change.startAt) return false;
		const start = new Date(change.startAt);
		// Without an end date it continues indefinitely.
		return change.endAt
			? occursWithin(startAt, endAt, start, new Date(change.endAt))
			: isBeforeOrEqual(start, endAt);
	};
	if (isUnscheduled || touches()) refetch();
}
