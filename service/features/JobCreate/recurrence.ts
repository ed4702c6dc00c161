import { nextDay } from "../VisitSchedule/schedule";

/*
 * Calculates the days of a recurrence rule by itself, day by day. With the app's own code a wrong rule would
 * never be noticed. All days are calendar days in UTC, like the rule's start.
 */

const WEEKDAYS = ["SU", "MO", "TU", "WE", "TH", "FR", "SA"];
const DAY = 86_400_000;
const utc = (date: string) => new Date(`${date}T00:00:00Z`);

/** The calendar days of a rule, up to and including `lastDay`. */
export function daysOfRule(rule: string, lastDay: string): string[] {
	const start = /DTSTART:(\d{4})(\d{2})(\d{2})/.exec(rule)?.slice(1).join("-");
	if (!start) throw new Error(`Rule without a start: ${rule}`);
	const parts = Object.fromEntries(
		(/RRULE:(.*)/.exec(rule)?.[1] ?? "").split(";").map((part) => part.split("=")),
	);
	const first = utc(start);
	const weekdays = parts.BYDAY?.split(",") ?? [WEEKDAYS[first.getUTCDay()]];
	const interval = Number(parts.INTERVAL ?? 1);
	const dayOfMonth = Number(parts.BYMONTHDAY ?? first.getUTCDate());
	const weekBegins = WEEKDAYS.indexOf(parts.WKST ?? "MO");
	/** The number of a day's week. Weeks begin with the rule's first weekday. */
	const weekOf = (day: Date) => Math.floor((+day / DAY + 4 - weekBegins) / 7);
	const fits = (day: Date): boolean => {
		if (parts.FREQ === "DAILY") return ((+day - +first) / DAY) % interval === 0;
		if (parts.FREQ === "MONTHLY") return day.getUTCDate() === dayOfMonth;
		if (parts.FREQ === "YEARLY")
			return day.getUTCMonth() === first.getUTCMonth() && day.getUTCDate() === dayOfMonth;
		const weeks = weekOf(day) - weekOf(first);
		return weekdays.includes(WEEKDAYS[day.getUTCDay()]) && weeks % interval === 0;
	};
	const days: string[] = [];
	for (let day = start; day <= lastDay; day = nextDay(day)) if (fits(utc(day))) days.push(day);
	return days;
}

/** The last day of a job that begins on `start` and has this length. */
export function lastDayOf(start: string, value: number, unit: string): string {
	const day = utc(start);
	const [year, month, date] = [day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate()];
	const after: Record<string, number> = {
		DAYS: Date.UTC(year, month, date + value),
		WEEKS: Date.UTC(year, month, date + value * 7),
		MONTHS: Date.UTC(year, month + value, date),
		YEARS: Date.UTC(year + value, month, date),
	};
	return new Date((after[unit] ?? +day) - DAY).toISOString().slice(0, 10);
}
