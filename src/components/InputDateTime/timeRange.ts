import { TZDate } from "@date-fns/tz";
import { addDays, addHours, differenceInCalendarDays, isSameDay, isSameMinute } from "date-fns";
import { toPresentableDate } from "@/utils/format";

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
	/** The day on which a range of several days ends, also at another hour. */
	lastDay?: Date;
	/** There is to be no end. */
	clear?: boolean;
}

/** That time of the account's clock on another day. */
export function onDay(day: Date, time: Date, timeZone: string): Date {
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

/** Any hour can be chosen on it: clocks change in spring and in autumn. */
export const STEADY_DAY = new Date(2026, 0, 15);

/** That time, as far from another day as it is from the one on which its range begins. */
export function moveToDay(
	time: Date,
	{
		dateReference,
		shownDay,
		timeZone,
	}: Record<"dateReference" | "shownDay", Date> & {
		timeZone: string;
	},
): Date {
	const days = differenceInCalendarDays(toPresentableDate(timeZone)(time), dateReference);
	return onDay(addDays(shownDay, days), time, timeZone);
}

/** What the account's clock shows, as a number whose days all have 24 hours. */
const onClock = (time: Date, timeZone: string): number =>
	+time - new TZDate(+time, timeZone).getTimezoneOffset() * 60_000;

const A_DAY = 24 * 60 * 60_000;

/** Longer than any range that begins and ends on one day, or in one night. */
export const takesDays = ({ startTime, endTime }: TimeRange, timeZone: string): boolean =>
	Boolean(startTime && endTime) &&
	onClock(endTime as Date, timeZone) - onClock(startTime as Date, timeZone) > A_DAY;

/** As far from `to` on the account's clock as `time` is from `from`, whatever clocks do in between. */
function moveAlong(time: Date, from: Date, to: Date, timeZone: string): Date {
	const distance = onClock(time, timeZone) - onClock(from, timeZone);
	const clock = new Date(onClock(to, timeZone) + distance);
	return new Date(
		+new TZDate(
			clock.getUTCFullYear(),
			clock.getUTCMonth(),
			clock.getUTCDate(),
			clock.getUTCHours(),
			clock.getUTCMinutes(),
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
	lastDay,
	clear = false,
}: NewTimes): TimeRange {
	if (!startTime) return { startTime: undefined, endTime: undefined };
	const start = onDay(dateReference, startTime, timeZone);
	if (clear || (movedFrom && !endTime)) return { startTime: start, endTime: undefined };
	if (!endTime) return { startTime: start, endTime: getDefaultEndTime(start) };
	if (movedFrom) {
		// Another hour on Friday says nothing of when the work ends on Monday.
		const isSameStart = isOnDay(dateReference, movedFrom, timeZone);
		const stays = isSameStart && takesDays({ startTime: movedFrom, endTime }, timeZone);
		return {
			startTime: start,
			endTime: stays ? endTime : moveAlong(endTime, movedFrom, start, timeZone),
		};
	}
	if (lastDay) return { startTime: start, endTime: onDay(lastDay, endTime, timeZone) };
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
