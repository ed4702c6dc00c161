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
import { useScheduledStretch } from "./useScheduledStretch";

const options = {
	// A fetch behind a day that is shown draws nothing by itself.
	notifyOnNetworkStatusChange: false,
	// A change during a fetch needs a fetch of its own: the one under way may have missed it.
	context: { queryDeduplication: false },
};

/** The selected day of the chosen members, by the account's clock. */
export function useSchedule() {
	const [selectedDate] = useSelectedDate();
	const [selectedAssignedUsers] = useSelectedAssignedUsers();
	const timeZone = useAccountContext().account.timezone.name;
	const range = useScheduleTimeRange(selectedDate);
	const variablesOf = useScheduledItemsVariables(selectedAssignedUsers);
	const variables = useMemo(() => variablesOf(range), [variablesOf, range]);
	const { data, error, refetch } = useScheduledItemsQuery({ ...options, variables });
	const nodes = data?.scheduledItems.nodes;
	useScheduledItemsSubscription({ ...range, refetch, appointments: nodes?.length });
	const state = useScheduledStretch({ data, error, refetch });
	useNeighbours(selectedDate, data !== undefined, variablesOf);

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
		...state,
		selectedAssignedUsers,
		selectedDate,
		timeSheetEntry: data?.timeSheetEntries?.nodes[0],
		anytimeCountPerUser,
	};
}

/** Once a day has arrived, the days beside it are fetched too: a swipe shows them at once. */
function useNeighbours(
	date: Date,
	hasArrived: boolean,
	variablesOf: ReturnType<typeof useScheduledItemsVariables>,
): void {
	const client = useApolloClient();
	const timeZone = useAccountContext().account.timezone.name;
	const fetchDay = useCallback(
		(day: Date) =>
			client
				.query({
					query: SCHEDULED_ITEMS_QUERY,
					variables: variablesOf(accountDay(timeZone, day)),
					fetchPolicy: "cache-first",
				})
				// Whoever goes there asks again.
				.catch(() => undefined),
		[client, timeZone, variablesOf],
	);
	useEffect(() => {
		if (!hasArrived) return;
		void fetchDay(addDays(date, 1));
		void fetchDay(addDays(date, -1));
	}, [date, hasArrived, fetchDay]);
}
