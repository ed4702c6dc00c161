import { nextDay } from "../../core/dates";

/*
 * Calculates the days of a recurrence rule by itself, day by day. With the app's own code a wrong rule would
 * never be noticed. All days are calendar days in UTC, like the rule's start.
 */

const WEEKDAYS = ["SU", "MO", "TU", "WE", "TH", "FR", "SA"];
const DAY_MS = 86_400_000;
/** January 1, 1970, from which days are counted, was a Thursday. */
const WEEKDAY_OF_DAY_0 = 4;

const utcDateOf = (date: string) => new Date(`${date}T00:00:00Z`);
const dayNumberOf = (date: Date) => +date / DAY_MS;

interface RecurrenceRule {
	/** The date on which it begins. */
	start: string;
	/** The rule's parts, such as `FREQ`, `INTERVAL` and `BYDAY`. */
	parts: Record<string, string>;
}

function parseRule(text: string): RecurrenceRule {
	const start = /DTSTART:(\d{4})(\d{2})(\d{2})/.exec(text)?.slice(1).join("-");
	if (!start) throw new Error(`Rule without a start: ${text}`);
	const [, partsText = ""] = /RRULE:(.*)/.exec(text) ?? [];
	const parts = Object.fromEntries(partsText.split(";").map((part) => part.split("=")));
	return { start, parts };
}

/** Returns whether a day belongs to the rule, if it isn't before the rule's start. */
function createDayFilter({ start, parts }: RecurrenceRule): (date: string) => boolean {
	const firstDay = utcDateOf(start);
	const interval = Number(parts.INTERVAL ?? 1);
	const dayOfMonth = Number(parts.BYMONTHDAY ?? firstDay.getUTCDate());
	const weekdays = parts.BYDAY?.split(",") ?? [WEEKDAYS[firstDay.getUTCDay()]];
	const firstWeekday = WEEKDAYS.indexOf(parts.WKST ?? "MO");
	const weekNumberOf = (day: Date) =>
		Math.floor((dayNumberOf(day) + WEEKDAY_OF_DAY_0 - firstWeekday) / 7);

	return (date) => {
		const day = utcDateOf(date);
		switch (parts.FREQ) {
			case "DAILY":
				return (dayNumberOf(day) - dayNumberOf(firstDay)) % interval === 0;
			case "MONTHLY":
				return day.getUTCDate() === dayOfMonth;
			case "YEARLY":
				return day.getUTCMonth() === firstDay.getUTCMonth() && day.getUTCDate() === dayOfMonth;
			default: {
				const weeks = weekNumberOf(day) - weekNumberOf(firstDay);
				return weekdays.includes(WEEKDAYS[day.getUTCDay()]) && weeks % interval === 0;
			}
		}
	};
}

/** The calendar days of a rule, up to and including `lastDay`. */
export function daysOfRule(ruleText: string, lastDay: string): string[] {
	const rule = parseRule(ruleText);
	const isDayOfRule = createDayFilter(rule);
	const days: string[] = [];
	for (let day = rule.start; day <= lastDay; day = nextDay(day))
		if (isDayOfRule(day)) days.push(day);
	return days;
}

/** The first day after a length of time, such as 3 "WEEKS", that begins on `start`. */
function dayAfter(start: Date, length: number, unit: string): number {
	const [year, month, date] = [start.getUTCFullYear(), start.getUTCMonth(), start.getUTCDate()];
	switch (unit) {
		case "DAYS":
			return Date.UTC(year, month, date + length);
		case "WEEKS":
			return Date.UTC(year, month, date + length * 7);
		case "MONTHS":
			return Date.UTC(year, month + length, date);
		case "YEARS":
			return Date.UTC(year + length, month, date);
		default:
			return +start;
	}
}

/** The last day of a job that begins on `start` and has this length. */
export function lastDayOf(start: string, length: number, unit: string): string {
	const lastDay = dayAfter(utcDateOf(start), length, unit) - DAY_MS;
	return new Date(lastDay).toISOString().slice(0, 10);
}
