import { format, isSameDay } from "date-fns";

// The no-break spaces (00a0) keep each date and each time on one line.
const getFormattedMonthAndDay = (time: Date) => format(time, "MMM\u00a0d");
const getFormattedDayAndYear = (time: Date) => format(time, "MMM\u00a0d, yyyy");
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
	const formatDay = recurringSummary ? getFormattedDayAndYear : getFormattedMonthAndDay;
	const startText = `${formatDay(start)}, ${formatTime(start)}`;
	if (isSameDay(start, end)) return `${startText} - ${formatTime(end)}`;
	return `${startText} - ${formatDay(end)}, ${formatTime(end)}`;
}
