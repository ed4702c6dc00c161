import { useApolloClient } from "@apollo/client/react";
import { addDays } from "date-fns";
import { useCallback, useEffect, useMemo } from "react";
import { SCHEDULED_ITEMS_QUERY } from "@/graphql/documents";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useAccountContext } from "@/providers/Account";
import { useSelectedAssignedUsers, useSelectedDate } from "@/providers/ScheduleStore";
import { accountDay } from "@/utils/format";
import { buildDaySchedule } from "../utils/buildDaySchedule";
import { useScheduledItemsQuery, useScheduledItemsVariables } from "./useScheduledItemsQuery";
import { useScheduledRange } from "./useScheduledRange";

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
	const rangeStatus = useScheduledRange({ data, error, refetch });
	usePrefetchedNeighbourDays(selectedDate, data !== undefined, getVariables);

	const schedule = useMemo(
		() => buildDaySchedule({ nodes, date: selectedDate, members: selectedAssignedUsers, timeZone }),
		[nodes, selectedDate, selectedAssignedUsers, timeZone],
	);
	const anytimeCountPerUser = useMemo(
		() =>
			Object.fromEntries(Object.entries(schedule).map(([id, { anytime }]) => [id, anytime.length])),
		[schedule],
	);

	return {
		schedule,
		...rangeStatus,
		selectedAssignedUsers,
		selectedDate,
		timeSheetEntry: data?.timeSheetEntries?.nodes[0],
		anytimeCountPerUser,
	};
}

/** Once a day is loaded, the days beside it are prefetched: a swipe shows them at once. */
function usePrefetchedNeighbourDays(
	date: Date,
	isDayLoaded: boolean,
	getVariables: ReturnType<typeof useScheduledItemsVariables>,
): void {
	const client = useApolloClient();
	const timeZone = useAccountContext().account.timezone.name;
	const fetchDay = useCallback(
		(day: Date) =>
			client
				.query({
					query: SCHEDULED_ITEMS_QUERY,
					variables: getVariables(accountDay(timeZone, day)),
					fetchPolicy: "cache-first",
				})
				// Fetched again when the user goes there.
				.catch(() => undefined),
		[client, timeZone, getVariables],
	);
	useEffect(() => {
		if (!isDayLoaded) return;
		void fetchDay(addDays(date, 1));
		void fetchDay(addDays(date, -1));
	}, [date, isDayLoaded, fetchDay]);
}
