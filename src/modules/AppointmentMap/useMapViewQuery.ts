import { useQuery } from "@apollo/client/react";
import { format } from "date-fns/format";
import { useMemo } from "react";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { makeScheduleStoreSelector, useSelectedDate } from "@/providers/ScheduleStore";
import { MAP_VIEW_QUERY } from "./mapViewQuery";

const useSelectedAssignedUsers = makeScheduleStoreSelector(
	({ selectedAssignedUsers }) => selectedAssignedUsers,
);
const useShowUnscheduled = makeScheduleStoreSelector(({ showUnscheduled }) => showUnscheduled);

/** What the schedule's map shows of the selected day. */
export function useMapViewQuery() {
	const [selectedDate] = useSelectedDate();
	const [selectedAssignedUsers] = useSelectedAssignedUsers();
	const [showUnscheduled] = useShowUnscheduled();
	const isOnline = useIsDeviceOnline();
	const canShowUnscheduled = useFlags().flagEnabled(FLAGS.UnscheduledAppointmentsOnMap);
	const range = useScheduleTimeRange(selectedDate);
	const startDate = format(selectedDate, "yyyy-MM-dd");
	const includeUnscheduled = showUnscheduled && canShowUnscheduled;
	const variables = useMemo(
		() => ({
			startDate,
			assignedTo: selectedAssignedUsers.map(({ id }) => id),
			includeUnscheduled,
		}),
		[startDate, selectedAssignedUsers, includeUnscheduled],
	);
	const { data, previousData, error, loading, refetch } = useQuery(MAP_VIEW_QUERY, {
		variables,
		fetchPolicy: isOnline ? "cache-and-network" : "cache-first",
		nextFetchPolicy: "cache-first",
	});
	useScheduledItemsSubscription({ ...range, refetch, showUnscheduled: includeUnscheduled });
	return {
		selectedAssignedUsers,
		selectedDate,
		data: data ?? previousData,
		loading: loading && !previousData,
		error,
	};
}
