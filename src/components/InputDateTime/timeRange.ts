import { TZDate } from "@date-fns/tz";
import { addDays, addHours, differenceInMinutes, isSameDay, isSameMinute } from "date-fns";

/*
 * A day is a date of the calendar, held as the phone's midnight; a time is an instant, read on the
 * account's clock.
 */

export interface TimeRange {
	startTime?: Date;
	endTime?: Date;
}

interface NewTimes extends TimeRange {
	/** The day on which the range begins. */
	dateReference: Date;
	/** The account's. */
	timeZone: string;
	/** The start before it was moved: the end moves as far. */
	movedFrom?: Date;
	/** There is to be no end. */
	clear?: boolean;
}

/** That time of the account's clock on another day. */
function onDay(day: Date, time: Date, timeZone: string): Date {
	const clock = new TZDate(+time, timeZone);
	return new Date(
		+new TZDate(
			day.getFullYear(),
			day.getMonth(),
			day.getDate(),
			clock.getHours(),
			clock.getMinutes(),
			timeZone,
		),
	);
}

/** What a start gets by itself: a task with one time only would count as all-day. */
export const getDefaultEndTime = (startTime: Date, _endTime: Date = startTime): Date =>
	addHours(startTime, 1);

/** Start and end on their days. An end that isn't after its start lies on the next one. */
export function calculateNewTimes({
	dateReference,
	startTime,
	endTime,
	timeZone,
	movedFrom,
	clear = false,
}: NewTimes): TimeRange {
	if (!startTime) return { startTime: undefined, endTime: undefined };
	const start = onDay(dateReference, startTime, timeZone);
	if (clear || (movedFrom && !endTime)) return { startTime: start, endTime: undefined };
	if (!endTime) return { startTime: start, endTime: getDefaultEndTime(start) };
	if (movedFrom) {
		const length = differenceInMinutes(endTime, movedFrom) * 60_000;
		return { startTime: start, endTime: new Date(+start + length) };
	}
	const end = onDay(dateReference, endTime, timeZone);
	const isAfter = end > start;
	return {
		startTime: start,
		endTime: isAfter ? end : onDay(addDays(dateReference, 1), endTime, timeZone),
	};
}

const isOnDay = (day: Date, time: Date, timeZone: string) =>
	isSameMinute(onDay(day, time, timeZone), time);

/** Whether a picked start is the one that the range has already, on its day. */
export const isNotNewValidStartTime = ({
	selectedStartTime,
	dateReference,
	startTime,
	timeZone,
}: {
	selectedStartTime: Date;
	dateReference: Date;
	startTime: Date | undefined;
	timeZone: string;
}): boolean =>
	startTime !== undefined &&
	isSameMinute(selectedStartTime, startTime) &&
	isOnDay(dateReference, startTime, timeZone);

/** Whether the days say more than the chosen one does. */
export function shouldShowDates(
	dateReference: Date,
	startTime: Date | undefined,
	endTime: Date | undefined,
	timeZone: string,
): boolean {
	if (!startTime || !endTime) return false;
	const [start, end] = [new TZDate(+startTime, timeZone), new TZDate(+endTime, timeZone)];
	return !isSameDay(start, end) || !isOnDay(dateReference, startTime, timeZone);
}
