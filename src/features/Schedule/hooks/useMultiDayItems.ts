import { useApolloClient } from "@apollo/client/react";
import { useCallback, useEffect, useRef, useState } from "react";
import { SCHEDULED_ITEMS_QUERY } from "@/graphql/documents";
import type { ScheduledItemsQueryVariables } from "@/graphql/documents/schedule.generated";
import { useRetryOnError } from "@/graphql/recovery";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useLatest } from "@/utils/useLatest";
import { useScheduledItemsQuery } from "./useScheduledItemsQuery";
import { useScheduleStatus } from "./useScheduleStatus";
import type { ScreenActivity } from "./useScreenActivity";

/**
 * The appointments of several days. A whole team's week is so large that reading it blocks the phone for a moment.
 * Updates of a cached week are therefore applied only while nothing on the screen moves.
 */
export function useMultiDayItems(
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
	const latestQueryRef = useLatest({ isCached, refetch });

	/** Returns the error if an update of cached days has failed. */
	const fetchUpdate = useCallback(async () => {
		const isCurrent = () => currentVariables.current === variables;
		if (!isCurrent()) return;
		if (!latestQueryRef.current.isCached) {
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
		const fetchError = await fetchUpdate();
		if (fetchError) throw fetchError;
	});

	useEffect(() => {
		currentVariables.current = variables;
		setUpdateError(undefined);
		// The cached week may be from yesterday. The query itself fetches one that isn't cached.
		if (latestQueryRef.current.isCached) void fetchUpdate();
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

	const status = useScheduleStatus({ hasData: isCached, error: error ?? updateError, refetch });
	return { ...status, nodes };
}
