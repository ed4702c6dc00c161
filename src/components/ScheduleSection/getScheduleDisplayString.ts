import type { DateFormatName } from "@/hooks/useAccountFormats";

export interface Schedule {
	startAt?: string | null;
	endAt?: string | null;
	allDay?: boolean;
}

interface ScheduleDisplay {
	schedule: Schedule;
	formatDate: (date: Date, name?: DateFormatName, language?: string) => string;
	formatTime: (date: Date) => string;
	/** The text for a schedule without a start. */
	unscheduledMessage: string;
	locale: string;
}

/** "Dec 23, 2026, 9:00 AM – 10:30 AM"; an end at midnight belongs to the day before. */
export function getScheduleDisplayString({
	schedule: { startAt, endAt, allDay },
	formatDate,
	formatTime,
	unscheduledMessage,
	locale,
}: ScheduleDisplay): string {
	if (!startAt) return unscheduledMessage;
	const start = new Date(startAt);
	const end = endAt ? new Date(endAt) : start;
	const formatDay = (date: Date) => formatDate(date, "accountFormat", locale);
	const firstDay = formatDay(start);
	const lastDay = end > start ? formatDay(new Date(+end - 1)) : firstDay;
	const isOneDay = firstDay === lastDay;
	if (allDay) return isOneDay ? firstDay : `${firstDay} – ${lastDay}`;

	// Keeps a time and its "AM" on one line.
	const formatUnbroken = (date: Date) => formatTime(date).replace(" ", "\u00a0");
	const startText = `${firstDay}, ${formatUnbroken(start)}`;
	if (end <= start) return startText;
	const endTime = formatUnbroken(end);
	return isOneDay ? `${startText} – ${endTime}` : `${startText} – ${lastDay}, ${endTime}`;
}
