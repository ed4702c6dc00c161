import { format, isSameDay } from "date-fns";

// Keeps each date and each time on one line.
const getFormattedMonthAndDay = (time: Date) => format(time, "MMM\u00a0d");

const formatTime = (time: Date) => format(time, "h:mm\u00a0a");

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
	const dayOf = (time: Date) =>
		recurringSummary ? format(time, "MMM\u00a0d, yyyy") : getFormattedMonthAndDay(time);
	const last = isSameDay(start, end) ? "" : `${dayOf(end)}, `;
	return `${dayOf(start)}, ${formatTime(start)} - ${last}${formatTime(end)}`;
}
