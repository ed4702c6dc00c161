import { useIntl } from "react-intl";
import { useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { getScheduleDisplayString, type Schedule } from "./getScheduleDisplayString";

/** When something takes place, in the account's formats. */
export function useScheduleText(schedule: Schedule, unscheduledMessage: string): string {
	const { locale } = useIntl();
	const formatDate = useFormattedDate();
	const formatTime = useFormattedTime();
	return getScheduleDisplayString({ schedule, formatDate, formatTime, unscheduledMessage, locale });
}
