import { addDays } from "date-fns";
import { useMemo } from "react";
import { useAccountContext } from "@/providers/Account";
import { useSelectedAssignedUsers } from "@/providers/ScheduleStore";
import { accountDay } from "@/utils/format";
import { buildMultiDaySchedule, getEmptySchedule } from "../utils/buildMultiDaySchedule";
import { useMultiDayItems } from "./useMultiDayItems";
import { useScheduledItemsVariables } from "./useScheduledItemsQuery";
import type { ScreenActivity } from "./useScreenActivity";

/** Several days of the selected members, in the account's time zone. */
export function useMultiDaySchedule(startAt: Date, days: number, screenActivity: ScreenActivity) {
	const [selectedAssignedUsers] = useSelectedAssignedUsers();
	const timeZone = useAccountContext().account.timezone.name;
	const getVariables = useScheduledItemsVariables(selectedAssignedUsers);
	const startTime = +startAt;
	const range = useMemo(
		() => ({
			startAt: accountDay(timeZone, new Date(startTime)).startAt,
			endAt: accountDay(timeZone, addDays(startTime, days - 1)).endAt,
		}),
		[timeZone, startTime, days],
	);
	const variables = useMemo(() => {
		const { includeLatestTimeSheetEntry: _, ...variablesWithoutTimer } = getVariables(range);
		return variablesWithoutTimer;
	}, [getVariables, range]);
	const { nodes, ...status } = useMultiDayItems(variables, range, screenActivity);

	const emptySchedule = useMemo(
		() => getEmptySchedule(new Date(startTime), days),
		[startTime, days],
	);
	const schedule = useMemo(
		() => buildMultiDaySchedule(emptySchedule, nodes, timeZone),
		[emptySchedule, nodes, timeZone],
	);
	return { ...status, schedule, selectedAssignedUsers };
}
