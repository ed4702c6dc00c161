import { format } from "date-fns/format";
import { useIntl } from "react-intl";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { messages } from "../components/ListScheduleItem/messages";
import type { ScheduledItem } from "../utils/toScheduledItem";

/** "8:00 AM - 9:30 AM", or the text that replaces it. */
export function useTimeText({ allDay, startAtDate, endAtDate }: ScheduledItem): string {
	const { formatMessage } = useIntl();
	const { accountTimeFormat } = useAccountTimeInfo();
	if (allDay) return formatMessage(messages.AnytimeLabel);
	if (!startAtDate || !endAtDate) return formatMessage(messages.ItemTimeFallback);
	// Keeps the digits and "AM" on one line.
	const formatTime = (date: Date) => format(date, accountTimeFormat).replace(" ", "\u00a0");
	const start = formatTime(startAtDate);
	return endAtDate > startAtDate ? `${start} - ${formatTime(endAtDate)}` : start;
}
