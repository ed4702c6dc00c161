import { tz } from "@date-fns/tz";
import { addDays, addMonths, startOfDay, startOfMonth } from "date-fns";
import { madeOnce } from "./records";

/** The sample business's time zone. */
export const ZONE = "America/Boise";
const zone = tz(ZONE);

let known = { from: 0, to: 0, start: "", end: "" };

/** The business's day that contains an instant, as two instants: `start` is included, `end` isn't. */
export function dayOf(at: Date): { start: string; end: string } {
	if (+at < known.from || +at >= known.to) {
		const from = startOfDay(at, { in: zone });
		const to = addDays(from, 1, { in: zone });
		known = { from: +from, to: +to, start: iso(from), end: iso(to) };
	}
	return known;
}

/** The business's month that contains an instant, in the same form. */
export function monthOf(at: Date): { start: string; end: string } {
	const from = startOfMonth(at, { in: zone });
	return { start: iso(from), end: iso(addMonths(from, 1, { in: zone })) };
}

/** An instant in the format of the records. */
export const iso = (date: Date) => new Date(+date).toISOString();

const instants = new Map<string, string>();

/**
 * The instant that many days from today, at an hour in the business's time zone: `at(now, -1, 9.5)` is 9:30
 * yesterday.
 */
export const at = (now: Date, days: number, hour = 0): string =>
	madeOnce(instants, `${dayOf(now).start} ${days} ${hour}`, () => {
		const day = startOfDay(addDays(now, days, { in: zone }), { in: zone });
		day.setHours(Math.floor(hour), Math.round((hour % 1) * 60));
		return iso(day);
	});

/** The date that many days from today. */
export const date = (now: Date, days: number) => {
	const day = addDays(now, days, { in: zone });
	const two = (number: number) => String(number).padStart(2, "0");
	return `${day.getFullYear()}-${two(day.getMonth() + 1)}-${two(day.getDate())}`;
};
