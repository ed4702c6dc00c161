/*
 * Checks the schedule text against a table of UTC times and expected results. The formatters are
 * fixed to one time zone, so the outcome doesn't depend on the machine's own.
 */
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { getScheduleDisplayString } from "./getScheduleDisplayString";

/**
 * In December this zone is seven hours behind UTC: 16:00Z is written as 9:00 AM.
 */
const boise = (pattern: string) => (date: Date) =>
	format(new TZDate(+date, "America/Boise"), pattern);

// An end at 07:00Z is midnight there. It counts as the day before, so "until midnight" shows a
// single date and "a whole day" only "Dec 23".
it.each([
	["an hour", "2026-12-23T16:00Z", "2026-12-23T17:30Z", false, "Dec 23, 9:00 AM – 10:30 AM"],
	["until midnight", "2026-12-24T04:00Z", "2026-12-24T07:00Z", false, "Dec 23, 9:00 PM – 12:00 AM"],
	[
		"over night",
		"2026-12-24T04:00Z",
		"2026-12-24T08:00Z",
		false,
		"Dec 23, 9:00 PM – Dec 24, 1:00 AM",
	],
	["a whole day", "2026-12-23T07:00Z", "2026-12-24T07:00Z", true, "Dec 23"],
	["whole days", "2026-12-23T07:00Z", "2026-12-25T06:59:59Z", true, "Dec 23 – Dec 24"],
	["only a start", "2026-12-23T16:00Z", null, false, "Dec 23, 9:00 AM"],
	["no start", null, null, false, "Unscheduled"],
])("%s", (_what, startAt, endAt, allDay, text) => {
	const written = getScheduleDisplayString({
		schedule: { startAt, endAt, allDay },
		formatDate: boise("MMM d"),
		formatTime: boise("h:mm a"),
		unscheduledMessage: "Unscheduled",
		locale: "en",
	});
	// The function puts a no-break space before "AM" and "PM"; turning it back lets the table use
	// ordinary spaces.
	expect(written.replaceAll("\u00a0", " ")).toBe(text);
});
