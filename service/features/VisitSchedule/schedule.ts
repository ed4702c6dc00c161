import { TZDate } from "@date-fns/tz";
import { iso, SAMPLE_TIME_ZONE } from "../../core/dates";
import { UserError } from "../../core/errors";
import type { Fields } from "../../core/types";

/** Converts a date and a local time in a time zone to an instant. */
function instantOf(date: string, time: string, timeZone?: string | null): Date {
	const [year = 0, month = 1, day = 1] = date.split("-").map(Number);
	const [hour = 0, minute = 0] = time.split(":").map(Number);
	return new Date(+new TZDate(year, month - 1, day, hour, minute, timeZone || SAMPLE_TIME_ZONE));
}

/** The time of a visit or an assessment: from start to end, any time of a day, or unscheduled. */
export function scheduleOf({ startAt, endAt }: Fields): Fields {
	if (!startAt) return { startAt: null, endAt: null, allDay: false };
	const { date, time, timezone } = startAt;
	if (!time)
		return {
			startAt: iso(instantOf(date, "00:00", timezone)),
			endAt: iso(instantOf(endAt?.date ?? date, "23:59", timezone)),
			allDay: true,
		};
	const start = instantOf(date, time, timezone);
	if (!endAt?.time) return { startAt: iso(start), endAt: iso(start), allDay: false };
	const end = instantOf(endAt.date, endAt.time, endAt.timezone);
	if (end >= start) return { startAt: iso(start), endAt: iso(end), allDay: false };
	// When the clocks go forward, 2:30 becomes 3:30, so the start may come after the end. In that case the end
	// follows from the length in local time.
	const localStart = Date.parse(`${date}T${time}Z`);
	const localEnd = Date.parse(`${endAt.date}T${endAt.time}Z`);
	const lengthMs = localEnd - localStart;
	if (!(lengthMs >= 0)) throw new UserError(["endAt"], "End time must be after the start time");
	return { startAt: iso(start), endAt: iso(new Date(+start + lengthMs)), allDay: false };
}

/** Reads a time in any of the business's formats, such as "9:00 AM", "09.00" or "09h00", as "09:00". */
export function parseTimeOfDay(text: string): string {
	const [, hours, minutes, halfOfDay] = /^\s*(\d{1,2})\D(\d{2})\s*([ap])?/i.exec(text) ?? [];
	if (!hours) throw new UserError(["scheduling", "startTime"], `"${text}" is not a time`);
	let hour = Number(hours);
	// 12 AM is midnight, and 12 PM is noon.
	if (halfOfDay) hour %= 12;
	if (halfOfDay?.toLowerCase() === "p") hour += 12;
	return `${String(hour).padStart(2, "0")}:${minutes}`;
}
