import { useMemo } from "react";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useAccountContext } from "@/providers/Account";
import { useSelectedAssignedUsers, useSelectedDate } from "@/providers/ScheduleStore";
import { buildDaySchedule } from "../utils/buildDaySchedule";
import { usePrefetchedNeighbourDays } from "./usePrefetchedNeighbourDays";
import { useScheduledItemsQuery, useScheduledItemsVariables } from "./useScheduledItemsQuery";
import { useScheduleStatus } from "./useScheduleStatus";

/** The selected day of the selected members, in the account's time zone. */
export function useSchedule() {
	const [selectedDate] = useSelectedDate();
	const [selectedAssignedUsers] = useSelectedAssignedUsers();
	const timeZone = useAccountContext().account.timezone.name;
	const range = useScheduleTimeRange(selectedDate);
	const getVariables = useScheduledItemsVariables(selectedAssignedUsers);
	const variables = useMemo(() => getVariables(range), [getVariables, range]);
	const { data, error, refetch } = useScheduledItemsQuery({
		variables,
		// A background fetch doesn't rerender a day that is shown.
		notifyOnNetworkStatusChange: false,
	});
	const nodes = data?.scheduledItems.nodes;
	useScheduledItemsSubscription({ ...range, refetch, appointmentCount: nodes?.length });
	const hasData = data !== undefined;
	const status = useScheduleStatus({ hasData, error, refetch });
	usePrefetchedNeighbourDays(selectedDate, hasData, getVariables);

	const schedule = useMemo(
		() => buildDaySchedule({ nodes, date: selectedDate, members: selectedAssignedUsers, timeZone }),
		[nodes, selectedDate, selectedAssignedUsers, timeZone],
	);
	const anytimeCountPerUser = useMemo(() => {
		const counts = Object.entries(schedule).map(([id, { anytime }]) => [id, anytime.length]);
		return Object.fromEntries(counts) as Record<string, number>;
	}, [schedule]);

	return {
		schedule,
		...status,
		selectedAssignedUsers,
		selectedDate,
		timeSheetEntry: data?.timeSheetEntries?.nodes[0],
		anytimeCountPerUser,
	};
}
