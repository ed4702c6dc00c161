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
export const noTimes: TimeRange = {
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
	const localTime = new TZDate(+time, timeZone);
	return new Date(
		+new TZDate(
			day.getFullYear(),
			day.getMonth(),
			day.getDate(),
			localTime.getHours(),
			localTime.getMinutes(),
			timeZone,
		),
	);
}

/** A day without a clock change, on which any time can be selected. */
export const DAY_WITHOUT_CLOCK_CHANGE = new Date(2026, 0, 15);

interface DisplayedDay {
	dateReference: Date;
	shownDay: Date;
	timeZone: string;
}

/** Moves a time to another day, at the same distance from it as from the range's first day. */
export function moveToDay(time: Date, { dateReference, shownDay, timeZone }: DisplayedDay): Date {
	const daysAfterStart = differenceInCalendarDays(toPresentableDate(timeZone)(time), dateReference);
	return sameTimeOnDay(addDays(shownDay, daysAfterStart), time, timeZone);
}

/** The account's local time as a number, in which every day has 24 hours. */
const toLocalMilliseconds = (time: Date, timeZone: string): number =>
	+time - new TZDate(+time, timeZone).getTimezoneOffset() * 60_000;

const DAY_MS = 24 * 60 * 60_000;

/** Whether a range takes more than 24 hours, and so more than one day or night. */
export function isLongerThanOneDay({ startTime, endTime }: TimeRange, timeZone: string): boolean {
	if (!startTime || !endTime) return false;
	const duration =
		toLocalMilliseconds(endTime, timeZone) - toLocalMilliseconds(startTime, timeZone);
	return duration > DAY_MS;
}

/** Moves `time` by the distance between `from` and `to` in local time, regardless of clock changes. */
function moveByDistance(time: Date, from: Date, to: Date, timeZone: string): Date {
	const distance = toLocalMilliseconds(time, timeZone) - toLocalMilliseconds(from, timeZone);
	const localTime = new Date(toLocalMilliseconds(to, timeZone) + distance);
	return new Date(
		+new TZDate(
			localTime.getUTCFullYear(),
			localTime.getUTCMonth(),
			localTime.getUTCDate(),
			localTime.getUTCHours(),
			localTime.getUTCMinutes(),
			timeZone,
		),
	);
}

/**
 * The default end: with a start alone, a task would count as all-day. Callers may pass the whole range, of which only
 * the start matters.
 */
export const getDefaultEndTime = (startTime: Date, _endTime: Date = startTime): Date =>
	addHours(startTime, 1);

interface NewStart {
	start: Date;
	dateReference: Date;
	timeZone: string;
	previousStartTime: Date;
	endTime: Date;
	pickedEnd?: Date;
}

/** The ends that stay when only the time of the start changes, if they are after it. The first one is preferred. */
function getFixedEnds(newStart: NewStart): Date[] {
	const { dateReference, timeZone, previousStartTime, endTime, pickedEnd } = newStart;
	// A new start time on Friday doesn't change when the work ends on Monday.
	if (isLongerThanOneDay({ startTime: previousStartTime, endTime }, timeZone)) return [endTime];
	if (!pickedEnd) return [];
	return [sameTimeOnDay(dateReference, pickedEnd, timeZone), pickedEnd];
}

/** The times after the start was changed. An end that doesn't stay moves by the same distance. */
function changeStart(newStart: NewStart): TimeRange {
	const { start, dateReference, timeZone, previousStartTime, endTime, pickedEnd } = newStart;
	const moveWithStart = (time: Date) => moveByDistance(time, previousStartTime, start, timeZone);
	const hasDayChanged = !isTimeOnDay(dateReference, previousStartTime, timeZone);
	if (hasDayChanged) {
		const movedTimes = { startTime: start, endTime: moveWithStart(endTime) };
		return pickedEnd ? { ...movedTimes, pickedEnd: moveWithStart(pickedEnd) } : movedTimes;
	}
	const fixedEnd = getFixedEnds(newStart).find((end) => end > start);
	const times = { startTime: start, endTime: fixedEnd ?? moveWithStart(endTime) };
	return pickedEnd ? { ...times, pickedEnd } : times;
}

interface EndToPlace {
	start: Date;
	endTime: Date;
	dateReference: Date;
	timeZone: string;
	lastDay?: Date;
}

/** The end on its day: the last one, if there are several. An end that isn't after the start falls on the next day. */
function placeEnd({ start, endTime, dateReference, timeZone, lastDay }: EndToPlace): Date {
	if (lastDay) return sameTimeOnDay(lastDay, endTime, timeZone);
	const endOnFirstDay = sameTimeOnDay(dateReference, endTime, timeZone);
	if (endOnFirstDay > start) return endOnFirstDay;
	return sameTimeOnDay(addDays(dateReference, 1), endTime, timeZone);
}

/** The start and end on their days, after one of them was set, changed or removed. */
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
	const hadNoEnd = previousStartTime !== undefined && !endTime;
	if (clear || hadNoEnd) return { startTime: start, endTime: undefined };
	if (!endTime) return { startTime: start, endTime: getDefaultEndTime(start) };
	if (previousStartTime) {
		return changeStart({ start, dateReference, timeZone, previousStartTime, endTime, pickedEnd });
	}
	const placedEnd = placeEnd({ start, endTime, dateReference, timeZone, lastDay });
	return { startTime: start, endTime: placedEnd };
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
	const start = new TZDate(+startTime, timeZone);
	const end = new TZDate(+endTime, timeZone);
	return !isSameDay(start, end) || !isTimeOnDay(dateReference, startTime, timeZone);
}
