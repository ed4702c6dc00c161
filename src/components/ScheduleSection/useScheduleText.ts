/*
 * Connects `getScheduleDisplayString` to the account's date and time formats and the current
 * language. The hooks run once, and the function they yield can then format any number of
 * schedules.
 */
import { useIntl } from "react-intl";
import { useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { getScheduleDisplayString, type Schedule } from "./getScheduleDisplayString";

/** Returns a function that tells when something takes place, in the account's formats. */
export function useFormatSchedule() {
	const { locale } = useIntl();
	const formatDate = useFormattedDate();
	const formatTime = useFormattedTime();
	return (schedule: Schedule, unscheduledMessage: string): string =>
		getScheduleDisplayString({ schedule, formatDate, formatTime, unscheduledMessage, locale });
}

/**
 * For a single schedule. To format several in a loop, call `useFormatSchedule` once and reuse its
 * function, since hooks can't be called in loops.
 */
export const useScheduleText = (schedule: Schedule, unscheduledMessage: string): string =>
	useFormatSchedule()(schedule, unscheduledMessage);
