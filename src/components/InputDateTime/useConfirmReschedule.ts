import { useIntl } from "react-intl";
import { type Schedule, useFormatSchedule } from "@/components/ScheduleSection";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { messages } from "./messages";
import { type ChosenSchedule, readChosenSchedule, toSchedulePoints } from "./schedulePoints";

/** The schedules from and to which users of this phone have moved something: none of them is somebody else's change. */
const ownSchedules = new Set<string>();

/**
 * For a form whose schedule others may have changed since it opened. The returned function compares the user's schedule
 * with that before and the service's newest one. It resolves with whether to save the user's, or with undefined
 * if that is unchanged. Before it replaces somebody else's change, it asks.
 *
 * Day and hours count as one: the day of one user with the hours of another would be an appointment that nobody chose.
 */
export function useConfirmReschedule() {
	const { formatMessage } = useIntl();
	const { timeZone } = useTimezoneAndCurrencyData();
	const formatSchedule = useFormatSchedule();
	return async (
		chosenSchedule: ChosenSchedule,
		scheduleBefore: ChosenSchedule,
		newestSchedule: Schedule & { id?: string },
	): Promise<boolean | undefined> => {
		// As the form would send it: the service's times may be more precise.
		const toKey = (schedule: ChosenSchedule) =>
			JSON.stringify([newestSchedule.id, toSchedulePoints(schedule, timeZone)]);
		const chosenKey = toKey(chosenSchedule);
		const keyBefore = toKey(scheduleBefore);
		const newestKey = toKey(readChosenSchedule(newestSchedule, timeZone));
		if (chosenKey === keyBefore) return undefined;
		ownSchedules.add(keyBefore);
		const isOwnChange = newestKey === chosenKey || ownSchedules.has(newestKey);
		if (!isOwnChange) {
			const isConfirmed = await askForConfirmation({
				title: formatMessage(messages.changed),
				description: formatSchedule(newestSchedule, formatMessage(messages.unscheduledPlaceholder)),
				cancel: formatMessage(messages.keepThis),
				confirm: formatMessage(messages.useMine),
			});
			if (!isConfirmed) return false;
		}
		// If the answer to the save gets lost, the next attempt may find either.
		ownSchedules.add(newestKey);
		ownSchedules.add(chosenKey);
		return true;
	};
}
