import { useApolloClient } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { addDays } from "date-fns";
import { useCallback, useEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { SCHEDULED_ITEMS_QUERY } from "@/graphql/documents";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useAccountContext } from "@/providers/Account";
import { makeScheduleStoreSelector, useSelectedDate } from "@/providers/ScheduleStore";
import { accountDay } from "@/utils/format";
import { recordError } from "@/utils/logging";
import { isNetworkFailure } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { messages } from "../messages";
import { buildDaySchedule } from "../utils/buildDaySchedule";
import { useScheduledItemsQuery, useScheduledItemsVariables } from "./useScheduledItemsQuery";
import { useSelectedScheduleView } from "./useSelectedScheduleView";

export const useSelectedAssignedUsers = makeScheduleStoreSelector(
	({ selectedAssignedUsers }) => selectedAssignedUsers,
);

const options = {
	// A fetch behind a day that is shown draws nothing by itself.
	notifyOnNetworkStatusChange: false,
	// A change during a fetch needs a fetch of its own: the one under way may have missed it.
	context: { queryDeduplication: false },
};

/** The selected day of the chosen members, by the account's clock. */
export function useSchedule() {
	const { formatMessage } = useIntl();
	const [selectedDate] = useSelectedDate();
	const [selectedAssignedUsers] = useSelectedAssignedUsers();
	const timeZone = useAccountContext().account.timezone.name;
	const range = useScheduleTimeRange(selectedDate);
	const variablesOf = useScheduledItemsVariables(selectedAssignedUsers);
	const variables = useMemo(() => variablesOf(range), [variablesOf, range]);
	const { data, error, refetch } = useScheduledItemsQuery({ ...options, variables });
	useScheduledItemsSubscription({ ...range, refetch });
	const isRefused = data === undefined && error !== undefined;
	const [askAgain, isAsking] = useAskAgain({ isRefused, refetch, selectedDate });
	useNeighbours(selectedDate, data !== undefined, variablesOf);

	const nodes = data?.scheduledItems.nodes;
	const schedule = useMemo(
		() => buildDaySchedule({ nodes, date: selectedDate, members: selectedAssignedUsers, timeZone }),
		[nodes, selectedDate, selectedAssignedUsers, timeZone],
	);
	const anytimeCountPerUser = useMemo(
		() =>
			Object.fromEntries(Object.entries(schedule).map(([id, { anytime }]) => [id, anytime.length])),
		[schedule],
	);

	const isCutOff = data?.scheduledItems.pageInfo.hasNextPage ?? false;
	useEffect(() => {
		if (isCutOff) recordError("The schedule has more items than one answer holds");
	}, [isCutOff]);
	const incomplete = useMemo(
		() => (isCutOff ? new Error(formatMessage(messages.incomplete)) : undefined),
		[isCutOff, formatMessage],
	);
	// Without a network the app says so by itself, and the day is there all the same.
	const isToldElsewhere = data !== undefined && isNetworkFailure(error);

	return {
		schedule,
		/** Only while the day isn't known: news are fetched behind what is shown. */
		loading: data === undefined,
		error: (isToldElsewhere || (isRefused && isAsking) ? undefined : error) ?? incomplete,
		onRetry: isRefused ? askAgain : undefined,
		selectedAssignedUsers,
		selectedDate,
		timeSheetEntry: data?.timeSheetEntries?.nodes[0],
		anytimeCountPerUser,
	};
}

/** A day that was refused is asked for again whenever somebody comes back to it, or presses it. */
function useAskAgain(day: {
	isRefused: boolean;
	refetch: () => Promise<unknown>;
	/** A new value at each press, also of the same day. */
	selectedDate: Date;
}) {
	const [selectedView] = useSelectedScheduleView();
	const latest = useLatest(day);
	const [askAgain, isAsking] = useOneAtATime(day.refetch);
	useFocusEffect(
		// biome-ignore lint/correctness/useExhaustiveDependencies: each of them is such an occasion
		useCallback(() => {
			// A failure is told by the query itself.
			if (latest.current.isRefused) askAgain().catch(() => undefined);
		}, [askAgain, day.selectedDate, selectedView]),
	);
	return [askAgain, isAsking] as const;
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
