import { format } from "date-fns";

// Keeps each date and each time on one line.
const getFormattedMonthAndDay = (time: Date) => format(time, "MMM\u00a0d");

const getOneOffFormattedDate = (start: Date, end: Date) =>
	[start, end]
		.map((time) => `${getFormattedMonthAndDay(time)}, ${format(time, "h:mm\u00a0a")}`)
		.join(" - ");

const withYear = (time: Date) => format(time, "MMM\u00a0d, yyyy, h:mm\u00a0a");

/**
 * When an event is. The schedule has already converted the times to the account's time zone: nothing is converted
 * here.
 */
export function getFormattedDate(
	startAt: string,
	endAt: string,
	allDay: boolean,
	recurringSummary?: string | null,
): string {
	const start = new Date(startAt);
	const end = new Date(endAt);
	if (allDay) return `${getFormattedMonthAndDay(start)}, All-day`;
	return recurringSummary
		? `${withYear(start)} - ${withYear(end)}`
		: getOneOffFormattedDate(start, end);
}
