import { useApolloClient } from "@apollo/client/react";
import { addDays } from "date-fns";
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { SCHEDULED_ITEMS_QUERY } from "@/graphql/documents";
import type { ScheduledItemsQueryVariables } from "@/graphql/documents/schedule.generated";
import { useRetryOnError } from "@/graphql/recovery";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useAccountContext } from "@/providers/Account";
import { useSelectedAssignedUsers } from "@/providers/ScheduleStore";
import { accountDay } from "@/utils/format";
import { useLatest } from "@/utils/useLatest";
import { buildMultiDaySchedule, getEmptySchedule } from "../utils/buildMultiDaySchedule";
import { useScheduledItemsQuery, useScheduledItemsVariables } from "./useScheduledItemsQuery";
import { useScheduledRange } from "./useScheduledRange";
import type { Stillness } from "./useStillness";

/** Several days of the selected members, in the account's time zone. */
export function useMultiDaySchedule(startAt: Date, days: number, stillness: Stillness) {
	const [selectedAssignedUsers] = useSelectedAssignedUsers();
	const timeZone = useAccountContext().account.timezone.name;
	const variablesOf = useScheduledItemsVariables(selectedAssignedUsers);
	const first = +startAt;
	const range = useMemo(
		() => ({
			startAt: accountDay(timeZone, new Date(first)).startAt,
			endAt: accountDay(timeZone, addDays(first, days - 1)).endAt,
		}),
		[timeZone, first, days],
	);
	const variables = useMemo(() => {
		const { includeLatestTimeSheetEntry: _, ...rest } = variablesOf(range);
		return rest;
	}, [variablesOf, range]);
	const { nodes, ...state } = useWeekOfItems(variables, range, stillness);

	const empty = useMemo(() => getEmptySchedule(new Date(first), days), [first, days]);
	const schedule = useMemo(
		() => buildMultiDaySchedule(empty, nodes, timeZone),
		[empty, nodes, timeZone],
	);
	return { ...state, schedule, selectedAssignedUsers };
}

/**
 * A whole team's week is so large that reading it blocks the phone for a moment. Updates of a cached week are
 * therefore applied only while nothing on the screen moves.
 */
function useWeekOfItems(
	variables: ScheduledItemsQueryVariables,
	range: { startAt: Date; endAt: Date },
	{ whenStill }: Stillness,
) {
	const client = useApolloClient();
	const { data, error, refetch } = useScheduledItemsQuery({
		variables,
		fetchPolicy: "cache-first",
		notifyOnNetworkStatusChange: false,
	});
	const isKnown = data !== undefined;
	const [failure, setFailure] = useState<Error>();
	const shown = useRef<ScheduledItemsQueryVariables>(undefined);
	const latest = useLatest({ isKnown, refetch });

	const fetchNews = useCallback(async () => {
		const isShown = () => shown.current === variables;
		if (!isShown()) return;
		if (!latest.current.isKnown) {
			await latest.current.refetch();
			return;
		}
		const query = { query: SCHEDULED_ITEMS_QUERY, variables };
		try {
			const { data: news } = await client.query({ ...query, fetchPolicy: "no-cache" });
			await whenStill();
			if (!news) return;
			client.writeQuery({ ...query, data: news });
			if (isShown()) setFailure(undefined);
		} catch (reason) {
			if (isShown()) setFailure(reason as Error);
			return reason;
		}
	}, [client, variables, whenStill]);
	useRetryOnError(failure, async () => {
		const reason = await fetchNews();
		if (reason) throw reason;
	});

	useEffect(() => {
		shown.current = variables;
		setFailure(undefined);
		// The cached week may be from yesterday. The query itself fetches one that isn't cached.
		if (latest.current.isKnown) void fetchNews();
		return () => {
			shown.current = undefined;
		};
	}, [variables, fetchNews]);

	const nodes = data?.scheduledItems.nodes;
	useScheduledItemsSubscription({ ...range, refetch: fetchNews, appointmentCount: nodes?.length });

	const state = useScheduledRange({ data, error: error ?? failure, refetch });
	return { ...state, nodes };
}
