import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useEffect, useMemo, useState } from "react";
import { isDayFetched } from "@/graphql/cache";
import { TIMESHEET_ENTRIES_QUERY } from "@/graphql/documents";
import type { TimeSheetEntriesQuery } from "@/graphql/documents/timeSheets.generated";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import { useAccountContext, useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useEncodedUserId } from "@/providers/User";
import { decodedId } from "@/utils/encodedId";
import { memoizedStartOfDayISOString } from "@/utils/format";
import { useLatest } from "@/utils/useLatest";
import type { TimesheetEntry } from "../utils/mapTimesheetEntries";

interface Options {
	/** The day. Defaults to today. */
	activeOnDate?: Date;
	/** Set this to false only to see colleagues' timers. The user's own entries may then be on a later page. */
	currentUserOnly: boolean;
	fetchPolicy: WatchQueryFetchPolicy;
	skip?: boolean;
	onCompleted?: () => void;
}

/** One day's time entries. Callers with the same options share a query. */
export function useTimesheetEntries({
	activeOnDate,
	currentUserOnly,
	fetchPolicy,
	skip = false,
	onCompleted,
}: Options) {
	const { can } = useAuthorize();
	const { timezone } = useAccountContext().account;
	const userId = useEncodedUserId();
	const today = useToday();
	const [lastError, setLastError] = useState<Error>();
	const dayStart = memoizedStartOfDayISOString(timezone.name, activeOnDate ?? today);
	const collection = useCollectionQuery({
		query: TIMESHEET_ENTRIES_QUERY,
		queryOptions: {
			variables: {
				activeOnDate: dayStart,
				currentUserOnly,
				canViewJobs: can("viewJobs"),
			},
			fetchPolicy,
			skip: skip || !can("viewTimer"),
			onCompleted: () => {
				setLastError(undefined);
				onCompleted?.();
			},
			onError: setLastError,
		},
		getCollectionByPath: (data: TimeSheetEntriesQuery) => data.timeSheetEntries,
	});

	const connection = collection.data?.timeSheetEntries;
	const { nodes, pageInfo } = connection ?? {};
	// The user's running entry is the last one, so the whole day is fetched.
	const nextCursor = currentUserOnly && pageInfo?.hasNextPage ? pageInfo.endCursor : undefined;
	const latestNextPageRef = useLatest(collection.nextPage);
	useEffect(() => {
		if (nextCursor && !collection.loadingRefresh) void latestNextPageRef.current();
	}, [nextCursor, collection.loadingRefresh]);
	const isFetched = connection !== undefined && isDayFetched(connection);
	const timesheetEntries = useMemo(
		() => (nodes ?? []).filter(({ user }) => user.id === userId),
		[nodes, userId],
	);
	const timers = useMemo(() => nodes?.filter(({ ticking }) => ticking).map(toTimer), [nodes]);

	return {
		timesheetEntries,
		hasRunningTimers: timesheetEntries.some(({ ticking }) => ticking),
		timers,
		dayStart,
		/** Whether the cache holds any entries of this day. */
		isCached: connection !== undefined,
		/** Whether the service has returned this day. Until then, the entries may be incomplete. */
		isFetched,
		/** Whether all entries are loaded: the service has returned the day, and there are no further pages. */
		isWholeDay: userId !== undefined && isFetched && pageInfo?.hasNextPage === false,
		loading: collection.loadingInitialContent,
		isLoadingNextPage: collection.loadingNextPage,
		isRefreshing: collection.loadingRefresh,
		refetch: collection.refresh,
		nextPage: collection.nextPage,
		error: lastError,
	};
}

const toUnixSeconds = (time: string | null | undefined) =>
	time ? Math.floor(Date.parse(time) / 1000) : undefined;

/** A running timer with its user and visit. */
const toTimer = ({ startAt, ticking, user, visit }: TimesheetEntry) => ({
	startAt: toUnixSeconds(startAt) ?? 0,
	ticking,
	user: user ? decodedId(user.id) : 0,
	visit: visit
		? {
				id: decodedId(visit.id),
				title: visit.title ?? "",
				startAt: toUnixSeconds(visit.startAt),
				endAt: toUnixSeconds(visit.endAt),
				completedAt: toUnixSeconds(visit.completedAt),
				completed: visit.isComplete,
				allDay: visit.allDay,
			}
		: undefined,
});
