import { differenceInCalendarDays, format } from "date-fns";
import { instantInDays, inTimeZoneOf, noonOf } from "../../../core/dates";
import type { Context, Row } from "../../../core/types";

const weekdays = ["sunday", "monday", "tuesday", "wednesday", "thursday", "friday", "saturday"];

/** The day that a task names, as the number of days from today. */
function dayIn(task: string, now: Date): number | undefined {
	const [day] = /\d{4}-\d\d-\d\d/.exec(task) ?? [];
	if (day) return differenceInCalendarDays(noonOf(now, day), inTimeZoneOf(now));
	if (/\btoday\b/i.test(task)) return 0;
	if (/\btomorrow\b/i.test(task)) return 1;
	const weekday = weekdays.findIndex((name) => task.toLowerCase().includes(name));
	return weekday < 0 ? undefined : (weekday - inTimeZoneOf(now).getDay() + 7) % 7 || 7;
}

/** The hour that a task names, such as "at 1:30 PM" or "at 13:30". Nobody means the night by "at 5" or "at 12". */
function hourIn(task: string): number | undefined {
	const [, hours, minutes = "0", half] = /\bat (\d{1,2})(?::(\d\d))?\s*([ap])?/i.exec(task) ?? [];
	if (!hours) return undefined;
	const isAfternoon = half ? /p/i.test(half) : Number(hours) % 12 < 7;
	return (Number(hours) % 12) + (isAfternoon || Number(hours) > 12 ? 12 : 0) + Number(minutes) / 60;
}

/** Gives a visit the day and the hour that the task names, and says when it is. What isn't named stays. */
export function planVisit(visit: Row, task: string, { db, now }: Context): string {
	const before = visit.startAt ? inTimeZoneOf(now, visit.startAt) : undefined;
	const day = dayIn(task, now) ?? (before && differenceInCalendarDays(before, inTimeZoneOf(now)));
	if (day === undefined) return "";
	const timed = visit.allDay ? undefined : before;
	const hour = hourIn(task) ?? (timed && timed.getHours() + timed.getMinutes() / 60);
	const length = timed ? (Date.parse(visit.endAt) - +timed) / 3_600_000 : 1;
	const [from, to] = hour === undefined ? [0, 23 + 59 / 60] : [hour, hour + length];
	const startAt = instantInDays(now, day, from);
	db.update(visit, { startAt, endAt: instantInDays(now, day, to), allDay: hour === undefined });
	const pattern = hour === undefined ? "EEEE, MMMM d" : "EEEE, MMMM d, 'at' h:mm a";
	return `on ${format(inTimeZoneOf(now, startAt), pattern)}`;
}
