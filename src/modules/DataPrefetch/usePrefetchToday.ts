import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { prefetchTomorrow } from "@/graphql/day/prefetchTomorrow";
import { storeDay } from "@/graphql/day/storeDay";
import { SCHEDULED_ITEMS_QUERY, TIMESHEET_ENTRIES_QUERY } from "@/graphql/documents";
import { retryQuery } from "@/graphql/recovery";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useToday } from "@/providers/Account";
import { useLatest } from "@/utils/useLatest";
import { SCHEDULE_PREFETCH_QUERY } from "./schedulePrefetchQuery";
import type { SchedulePrefetchQueryVariables } from "./schedulePrefetchQuery.generated";

/** The shortest time between two fetches, since in a large business somebody changes the day all the time. */
const FETCH_INTERVAL_MS = 60_000;

type FetchPolicy = "cache-first" | "network-only";

interface PrefetchPolicies {
	fetchPolicy: FetchPolicy;
	/** For the details of the work that the schedule lists. */
	detailsPolicy: FetchPolicy;
}

interface TodaysPrefetch {
	/** Those of the prefetch for the day that is selected on the schedule. */
	selectedDayVariables: SchedulePrefetchQueryVariables & { assignedTo: string[] };
	/** The people whose work the schedule shows. */
	scheduleUserIds: string[];
	areUsersUnknown: boolean;
	/** Only the user's own details are prefetched. They are a separate list, which the schedule's updates don't reach. */
	isLargeTeam: boolean;
}

/** Keeps today's work on the phone, whichever day is selected, since the next start may be offline. */
export function usePrefetchToday({
	selectedDayVariables,
	scheduleUserIds,
	areUsersUnknown,
	isLargeTeam,
}: TodaysPrefetch): void {
	const client = useApolloClient();
	const range = useScheduleTimeRange(useToday());
	const startAt = range.startAt.toISOString();
	const endAt = range.endAt.toISOString();
	const details = { ...selectedDayVariables, startAt, endAt };
	const { authenticatedUserId, canViewJobs, canViewRequests } = details;

	// biome-ignore lint/correctness/useExhaustiveDependencies: restarts for each user and each day
	useEffect(() => {
		const stopStoring = storeDay();
		const stopPrefetching = prefetchTomorrow(client);
		return () => {
			stopStoring();
			stopPrefetching();
		};
	}, [client, authenticatedUserId, startAt]);

	const prefetch = async ({ fetchPolicy, detailsPolicy }: PrefetchPolicies) => {
		await client.query({
			query: SCHEDULED_ITEMS_QUERY,
			variables: {
				startAt,
				endAt,
				assignedTo: scheduleUserIds,
				authenticatedUserId,
				canViewJobs,
				canViewRequests,
				includeLatestTimeSheetEntry: true,
			},
			fetchPolicy,
		});
		// Uses the cache, unless the list contains work without cached details.
		await client.query({
			query: SCHEDULE_PREFETCH_QUERY,
			variables: details,
			fetchPolicy: detailsPolicy,
		});
		// The schedule may show colleagues only, but the user opens their own visits on site.
		if (!selectedDayVariables.assignedTo.includes(authenticatedUserId))
			await client.query({
				query: SCHEDULE_PREFETCH_QUERY,
				variables: { ...details, assignedTo: [authenticatedUserId] },
				fetchPolicy,
			});
		if (details.includeLatestTimeSheetEntry)
			await client.query({
				query: TIMESHEET_ENTRIES_QUERY,
				variables: { activeOnDate: startAt, currentUserOnly: true, canViewJobs },
			});
	};
	const latestPrefetch = useLatest(prefetch);
	const [firstDay] = useState(startAt);
	const key = JSON.stringify([details, scheduleUserIds]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: `key` represents the variables
	useEffect(() => {
		if (areUsersUnknown) return;
		// Data fetched before the day began is outdated.
		const fetchPolicy = startAt === firstDay ? "cache-first" : "network-only";
		const policies = { fetchPolicy, detailsPolicy: fetchPolicy } as const;
		return retryQuery(() => latestPrefetch.current(policies));
	}, [key, areUsersUnknown]);
	useScheduledItemsSubscription({
		...range,
		refetch: () =>
			latestPrefetch.current({
				fetchPolicy: "network-only",
				detailsPolicy: isLargeTeam ? "network-only" : "cache-first",
			}),
		// A new visit may have to open without a network minutes later. But a large team's day is too much for each change.
		canWait: isLargeTeam,
		minIntervalMs: FETCH_INTERVAL_MS,
		hasPermission: !areUsersUnknown,
	});
}
