import { TZDate, tzOffset } from "@date-fns/tz";
import { startOfDay, startOfToday } from "date-fns";

/*
 * Screens place everything by the account's clock, whatever the phone's own zone is. Between service
 * and screen a date is therefore held as one whose fields, read on the phone, show that clock.
 */

type Fields = [number, number, number, number, number, number, number];

const fieldsOf = (date: Date): Fields => [
	date.getFullYear(),
	date.getMonth(),
	date.getDate(),
	date.getHours(),
	date.getMinutes(),
	date.getSeconds(),
	date.getMilliseconds(),
];

/** Phones lack some names of zones, and no date can be worked out in such a one. */
export const isKnownZone = (timeZone: string): boolean =>
	!Number.isNaN(tzOffset(timeZone, new Date()));

/** The instant at which the account's clock shows what `date` shows on the phone. */
export const toOutgoingDate = (timeZone: string) => (date: Date) =>
	new Date(+new TZDate(...fieldsOf(date), timeZone || "UTC"));

/** A date whose fields, read on the phone, are the UTC fields of the given one. */
export const convertDateToUTC = (date: Date): Date =>
	// Not moved by the phone's distance from UTC, which is another one on the days when clocks change.
	new Date(
		date.getUTCFullYear(),
		date.getUTCMonth(),
		date.getUTCDate(),
		date.getUTCHours(),
		date.getUTCMinutes(),
		date.getUTCSeconds(),
		date.getUTCMilliseconds(),
	);

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const offsets = new Map<string, number>();

/**
 * How many minutes the zone is ahead of UTC. A phone takes long to work that out, and a week has a thousand visits: but
 * for the days on which clocks change, one answer holds all day.
 */
function offsetAt(timeZone: string, instant: number): number {
	const atMidnight = (day: number) => {
		const key = `${timeZone} ${day}`;
		const offset = offsets.get(key) ?? tzOffset(timeZone, new Date(day * DAY));
		offsets.set(key, offset);
		return offset;
	};
	const day = Math.floor(instant / DAY);
	const offset = atMidnight(day);
	return offset === atMidnight(day + 1) ? offset : tzOffset(timeZone, new Date(instant));
}

/** A date that shows on the phone what the account's clock shows at that instant. */
export const toPresentableDate = (timeZone: string) => (instant: Date | string | number) => {
	const at = +new Date(instant);
	return convertDateToUTC(new Date(at + offsetAt(timeZone || "UTC", at) * MINUTE));
};

/** The start of the account's present day, as the phone shows dates. Without a zone the phone's counts. */
export const accountToday = (timeZone: string): Date =>
	timeZone ? startOfDay(toPresentableDate(timeZone)(new Date())) : startOfToday();

/**
 * The first and the last instant of the account's day that the phone shows at `date`. Whoever asks the
 * service for a day asks for exactly these: an answer is found again only by the identical texts. They are
 * built in the account's zone, since on some days the phone's own clock has no midnight.
 */
export function accountDay(timeZone: string, date: Date): { startAt: Date; endAt: Date } {
	const [year, month, day] = fieldsOf(date);
	const zone = timeZone || "UTC";
	return {
		startAt: new Date(+new TZDate(year, month, day, 0, 0, 0, 0, zone)),
		endAt: new Date(+new TZDate(year, month, day, 23, 59, 59, 999, zone)),
	};
}

const dayStarts = new Map<string, string>();

/**
 * The service's name for a day: the instant at which the account's clock begins the calendar day that
 * the phone shows at `date`. Always the identical text, as it is a key of what is cached.
 */
export function memoizedStartOfDayISOString(timeZone: string, date: Date): string {
	const key = `${timeZone} ${date.getFullYear()}-${date.getMonth()}-${date.getDate()}`;
	const known = dayStarts.get(key) ?? accountDay(timeZone, date).startAt.toISOString();
	dayStarts.set(key, known);
	return known;
}

/** The service's name for the account's day at an instant. */
export const dayAt = (timeZone: string, instant: string): string =>
	memoizedStartOfDayISOString(timeZone, toPresentableDate(timeZone)(instant));
