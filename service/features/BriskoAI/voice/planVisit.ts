import { differenceInCalendarDays, format } from "date-fns";
import { instantInDays, inTimeZoneOf, noonOf } from "../../../core/dates";
import type { Context, Row } from "../../../core/types";

const weekdays = ["sunday", "monday", "tuesday", "wednesday", "thursday", "friday", "saturday"];

const HOUR_MS = 3_600_000;

/** The day that a task names, as the number of days from today. */
function dayIn(task: string, now: Date): number | undefined {
	const today = inTimeZoneOf(now);
	const [date] = /\d{4}-\d\d-\d\d/.exec(task) ?? [];
	if (date) return differenceInCalendarDays(noonOf(now, date), today);
	if (/\btoday\b/i.test(task)) return 0;
	if (/\btomorrow\b/i.test(task)) return 1;
	const weekday = weekdays.findIndex((name) => task.toLowerCase().includes(name));
	if (weekday < 0) return undefined;
	// Today's weekday means the same day of next week.
	return (weekday - today.getDay() + 7) % 7 || 7;
}

/** The hour that a task names: 13.5 for "at 1:30 PM", "at 13:30" and "at 1:30", since nobody means the night by that. */
function hourIn(task: string): number | undefined {
	const [, hourText, minuteText = "0", halfOfDay] =
		/\bat (\d{1,2})(?::(\d\d))?\s*([ap])?/i.exec(task) ?? [];
	if (!hourText) return undefined;
	const hour = Number(hourText) % 12;
	const isPm = halfOfDay ? /p/i.test(halfOfDay) : hour < 7;
	const isAfternoon = isPm || Number(hourText) > 12;
	return hour + (isAfternoon ? 12 : 0) + Number(minuteText) / 60;
}

/** Gives a visit the day and the hour that the task names, and says when it is. What isn't named stays. */
export function planVisit(visit: Row, task: string, { db, now }: Context): string {
	const startBefore = visit.startAt ? inTimeZoneOf(now, visit.startAt) : undefined;
	const dayBefore = startBefore && differenceInCalendarDays(startBefore, inTimeZoneOf(now));
	const day = dayIn(task, now) ?? dayBefore;
	if (day === undefined) return "";

	const timeBefore = visit.allDay ? undefined : startBefore;
	const hourBefore = timeBefore && timeBefore.getHours() + timeBefore.getMinutes() / 60;
	const hour = hourIn(task) ?? hourBefore;
	if (hour === undefined) {
		const startAt = instantInDays(now, day, 0);
		db.update(visit, { startAt, endAt: instantInDays(now, day, 23 + 59 / 60), allDay: true });
		return `on ${format(inTimeZoneOf(now, startAt), "EEEE, MMMM d")}`;
	}
	const duration = timeBefore ? (Date.parse(visit.endAt) - +timeBefore) / HOUR_MS : 1;
	const startAt = instantInDays(now, day, hour);
	db.update(visit, { startAt, endAt: instantInDays(now, day, hour + duration), allDay: false });
	return `on ${format(inTimeZoneOf(now, startAt), "EEEE, MMMM d, 'at' h:mm a")}`;
}
