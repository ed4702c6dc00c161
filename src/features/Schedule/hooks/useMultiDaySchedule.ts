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
		const { includeLatestTimeSheetEntry: _, ...rest } = getVariables(range);
		return rest;
	}, [getVariables, range]);
	const { nodes, ...state } = useScheduledItemNodes(variables, range, screenActivity);

	const emptySchedule = useMemo(
		() => getEmptySchedule(new Date(startTime), days),
		[startTime, days],
	);
	const schedule = useMemo(
		() => buildMultiDaySchedule(emptySchedule, nodes, timeZone),
		[emptySchedule, nodes, timeZone],
	);
	return { ...state, schedule, selectedAssignedUsers };
}

/**
 * A whole team's week is so large that reading it blocks the phone for a moment. Updates of a cached week are
 * therefore applied only while nothing on the screen moves.
 */
function useScheduledItemNodes(
	variables: ScheduledItemsQueryVariables,
	range: { startAt: Date; endAt: Date },
	{ waitUntilIdle }: ScreenActivity,
) {
	const client = useApolloClient();
	const { data, error, refetch } = useScheduledItemsQuery({
		variables,
		fetchPolicy: "cache-first",
		notifyOnNetworkStatusChange: false,
	});
	const isCached = data !== undefined;
	const [updateError, setUpdateError] = useState<Error>();
	const currentVariables = useRef<ScheduledItemsQueryVariables>(undefined);
	const latestQueryRef = useLatest({ isKnown: isCached, refetch });

	const fetchUpdate = useCallback(async () => {
		const isCurrent = () => currentVariables.current === variables;
		if (!isCurrent()) return;
		if (!latestQueryRef.current.isKnown) {
			await latestQueryRef.current.refetch();
			return;
		}
		const query = { query: SCHEDULED_ITEMS_QUERY, variables };
		try {
			const { data: newData } = await client.query({ ...query, fetchPolicy: "no-cache" });
			await waitUntilIdle();
			if (!newData) return;
			client.writeQuery({ ...query, data: newData });
			if (isCurrent()) setUpdateError(undefined);
		} catch (caughtError) {
			if (isCurrent()) setUpdateError(caughtError as Error);
			return caughtError;
		}
	}, [client, variables, waitUntilIdle]);
	useRetryOnError(updateError, async () => {
		const caughtError = await fetchUpdate();
		if (caughtError) throw caughtError;
	});

	useEffect(() => {
		currentVariables.current = variables;
		setUpdateError(undefined);
		// The cached week may be from yesterday. The query itself fetches one that isn't cached.
		if (latestQueryRef.current.isKnown) void fetchUpdate();
		return () => {
			currentVariables.current = undefined;
		};
	}, [variables, fetchUpdate]);

	const nodes = data?.scheduledItems.nodes;
	useScheduledItemsSubscription({
		...range,
		refetch: fetchUpdate,
		appointmentCount: nodes?.length,
	});

	const state = useScheduledRange({ data, error: error ?? updateError, refetch });
	return { ...state, nodes };
}
