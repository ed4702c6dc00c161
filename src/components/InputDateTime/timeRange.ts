import { TZDate } from "@date-fns/tz";
import { addDays, addHours, differenceInCalendarDays, isSameDay, isSameMinute } from "date-fns";
import { toPresentableDate } from "@/utils/format";

/*
 * A day is a calendar date, stored as midnight in the phone's time zone. A time is an instant, shown in the
 * account's time zone.
 */

export interface TimeRange {
	startTime?: Date;
	endTime?: Date;
	/** The end that the user has picked. A later start moves the end away; with an earlier one, this end is back. */
	pickedEnd?: Date;
}

/** Without times. */
export const anytime: TimeRange = {
	startTime: undefined,
	endTime: undefined,
	pickedEnd: undefined,
};

interface NewTimes extends TimeRange {
	/** The day on which the range begins. */
	dateReference: Date;
	/** The account's time zone. */
	timeZone: string;
	/** The previous start. An end that doesn't stay moves by the same distance. */
	previousStartTime?: Date;
	/** The last day of a range over several days. It stays when the time changes. */
	lastDay?: Date;
	/** Removes the end. */
	clear?: boolean;
}

/** The same local time in the account's time zone, on another day. */
export function sameTimeOnDay(day: Date, time: Date, timeZone: string): Date {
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

/** A day without a clock change, on which any time can be selected. */
export const DAY_WITHOUT_CLOCK_CHANGE = new Date(2026, 0, 15);

/** Moves a time to another day, at the same distance from it as from the range's first day. */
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
	return sameTimeOnDay(addDays(shownDay, days), time, timeZone);
}

/** The account's local time as a number, in which every day has 24 hours. */
const toLocalMilliseconds = (time: Date, timeZone: string): number =>
	+time - new TZDate(+time, timeZone).getTimezoneOffset() * 60_000;

const DAY_MS = 24 * 60 * 60_000;

/** Whether a range takes more than 24 hours, and so more than one day or night. */
export const isLongerThanOneDay = ({ startTime, endTime }: TimeRange, timeZone: string): boolean =>
	Boolean(startTime && endTime) &&
	toLocalMilliseconds(endTime as Date, timeZone) -
		toLocalMilliseconds(startTime as Date, timeZone) >
		DAY_MS;

/** Moves `time` by the distance between `from` and `to` in local time, regardless of clock changes. */
function moveByDistance(time: Date, from: Date, to: Date, timeZone: string): Date {
	const distance = toLocalMilliseconds(time, timeZone) - toLocalMilliseconds(from, timeZone);
	const clock = new Date(toLocalMilliseconds(to, timeZone) + distance);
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

/** The default end: with a start alone, a task would count as all-day. */
export const getDefaultEndTime = (startTime: Date, _endTime: Date = startTime): Date =>
	addHours(startTime, 1);

/** The start and end on their days. An end that isn't after the start falls on the next day. */
export function calculateNewTimes({
	dateReference,
	startTime,
	endTime,
	timeZone,
	previousStartTime,
	pickedEnd,
	lastDay,
	clear = false,
}: NewTimes): TimeRange {
	if (!startTime) return { startTime: undefined, endTime: undefined };
	const start = sameTimeOnDay(dateReference, startTime, timeZone);
	if (clear || (previousStartTime && !endTime)) return { startTime: start, endTime: undefined };
	if (!endTime) return { startTime: start, endTime: getDefaultEndTime(start) };
	if (previousStartTime) {
		const isSameDay = isTimeOnDay(dateReference, previousStartTime, timeZone);
		// A new start time on Friday doesn't change when the work ends on Monday.
		const hasDays = isLongerThanOneDay({ startTime: previousStartTime, endTime }, timeZone);
		const picked = pickedEnd ? [sameTimeOnDay(dateReference, pickedEnd, timeZone), pickedEnd] : [];
		const ends = isSameDay ? (hasDays ? [endTime] : picked) : [];
		const end =
			ends.find((one) => one > start) ??
			moveByDistance(endTime, previousStartTime, start, timeZone);
		return {
			startTime: start,
			endTime: end,
			...(pickedEnd && {
				pickedEnd: isSameDay
					? pickedEnd
					: moveByDistance(pickedEnd, previousStartTime, start, timeZone),
			}),
		};
	}
	if (lastDay) return { startTime: start, endTime: sameTimeOnDay(lastDay, endTime, timeZone) };
	const end = sameTimeOnDay(dateReference, endTime, timeZone);
	const isAfter = end > start;
	return {
		startTime: start,
		endTime: isAfter ? end : sameTimeOnDay(addDays(dateReference, 1), endTime, timeZone),
	};
}

const isTimeOnDay = (day: Date, time: Date, timeZone: string) =>
	isSameMinute(sameTimeOnDay(day, time, timeZone), time);

/** Whether the selected start is already the range's start, on the right day. */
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
	isTimeOnDay(dateReference, startTime, timeZone);

/** Whether the dates differ from the selected day and must be shown. */
export function shouldShowDates(
	dateReference: Date,
	startTime: Date | undefined,
	endTime: Date | undefined,
	timeZone: string,
): boolean {
	if (!startTime || !endTime) return false;
	const [start, end] = [new TZDate(+startTime, timeZone), new TZDate(+endTime, timeZone)];
	return !isSameDay(start, end) || !isTimeOnDay(dateReference, startTime, timeZone);
}
