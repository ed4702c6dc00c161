import { TZDateMini } from "@date-fns/tz";
import { addDays, addMonths, lightFormat, startOfDay, startOfMonth, transpose } from "date-fns";
import { getOrCreate } from "./records";

/** The sample business's time zone. */
export const SAMPLE_TIME_ZONE = "America/Boise";

/** The time zone on whose clock an instant is. */
const timeZoneOf = (instant: Date): string =>
	(instant instanceof TZDateMini && instant.timeZone) || SAMPLE_TIME_ZONE;

/** An instant on the clock of a time zone: date-fns reads its days and hours there. A business's `now` is one. */
export const inTimeZone = (timeZone: string, instant: string | number | Date): Date =>
	new TZDateMini(+new Date(instant), timeZone);

/** Another instant on the clock that shows `now`. */
export const inTimeZoneOf = (now: Date, instant: string | number | Date = now): Date =>
	inTimeZone(timeZoneOf(now), instant);

/** The noon of a date, "2026-12-17" or "Thu Dec 17 2026", on the clock that shows `now`. */
export const noonOf = (now: Date, day: string): Date =>
	transpose(new Date(`${day} 12:00`), inTimeZoneOf(now));

/** An instant in the format of the records. The text of a date in a time zone would end in its offset. */
export const iso = (date: Date) => new Date(+date).toISOString();

/** Two instants: `start` is included, `end` isn't. */
interface Period {
	start: string;
	end: string;
}

/** The day that was last asked for in each time zone. Lists ask for the same one thousands of times. */
const lastDays = new Map<string, Period & { startMs: number; endMs: number }>();

/** The business's day that contains an instant. */
export function dayOf(instant: Date): Period {
	const timeZone = timeZoneOf(instant);
	const lastDay = lastDays.get(timeZone);
	if (lastDay && +instant >= lastDay.startMs && +instant < lastDay.endMs) return lastDay;
	const start = startOfDay(inTimeZoneOf(instant));
	const end = addDays(start, 1);
	const day = { start: iso(start), end: iso(end), startMs: +start, endMs: +end };
	lastDays.set(timeZone, day);
	return day;
}

/** The business's month that contains an instant. */
export function monthOf(instant: Date): Period {
	const start = startOfMonth(inTimeZoneOf(instant));
	return { start: iso(start), end: iso(addMonths(start, 1)) };
}

/** Calculated instants, since the samples of a large business need the same ones thousands of times. */
const instants = new Map<string, string>();

/**
 * The instant that many days from today, at an hour in the business's time zone: `instantInDays(now, -1, 9.5)` is 9:30
 * yesterday.
 */
export const instantInDays = (now: Date, days: number, hour = 0): string =>
	getOrCreate(instants, `${timeZoneOf(now)} ${dayOf(now).start} ${days} ${hour}`, () => {
		const day = startOfDay(addDays(inTimeZoneOf(now), days));
		day.setHours(Math.floor(hour), Math.round((hour % 1) * 60));
		return iso(day);
	});

/** The date that many days from today. */
export const dateInDays = (now: Date, days: number) =>
	lightFormat(addDays(inTimeZoneOf(now), days), "yyyy-MM-dd");

/** The next calendar day of a date such as "2026-12-17". Calculated in UTC, where all days have 24 hours. */
export const nextDay = (date: string): string =>
	new Date(Date.parse(date) + 86_400_000).toISOString().slice(0, 10);
