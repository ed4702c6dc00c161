import { useSubscription } from "@apollo/client/react";
import { useEffect, useMemo } from "react";
import { useMissedEvents } from "@/graphql/clients";
import { SCHEDULE_DID_CHANGE_SUBSCRIPTION } from "@/graphql/documents";
import { useCameBackOnlineAfter, useRefetchOnConnection } from "@/providers/NetInfo";
import { useLatest } from "@/utils/useLatest";
import { createScheduleRefetch } from "./createScheduleRefetch";
import { handleScheduleViewRefresh, type ScheduleRefresh } from "./scheduleRefresh";
import { useRefetchWhenFocused } from "./useRefetchWhenFocused";

/** From this number of appointments on, handling a result blocks the phone for a moment. */
const MANY_APPOINTMENTS = 100;
/** The shortest time between two such results, since planning in the office causes many changes. */
const LARGE_RESULT_INTERVAL_MS = 10_000;

interface SubscriptionOptions extends ScheduleRefresh {
	hasPermission?: boolean;
	/** No screen shows the data, so it may be some minutes late. */
	canWait?: boolean;
	/** The number of appointments in the last result. */
	appointmentCount?: number;
	/** The shortest time between two fetches after changes. By default, it depends on the number of appointments. */
	minIntervalMs?: number;
}

/**
 * Keeps a screen's part of the schedule up to date. Refetches when another user changes it, and when messages may have
 * been missed because the app was in the background or offline.
 */
export function useScheduledItemsSubscription({
	hasPermission = true,
	canWait = false,
	appointmentCount = 0,
	minIntervalMs,
	refetch,
	...range
}: SubscriptionOptions): void {
	const defaultIntervalMs = appointmentCount > MANY_APPOINTMENTS ? LARGE_RESULT_INTERVAL_MS : 0;
	const intervalMs = minIntervalMs ?? defaultIntervalMs;
	const scheduleRefetch = useScheduleRefetch(refetch, `${+range.startAt} ${+range.endAt}`);
	const { noteMissedChanges, refetchMissedChanges, refetchThrottled } = scheduleRefetch;
	const refetchWhenFocused = useRefetchWhenFocused(scheduleRefetch, canWait);
	useSubscription(SCHEDULE_DID_CHANGE_SUBSCRIPTION, {
		skip: !hasPermission,
		// Otherwise each message would re-render the whole schedule.
		ignoreResults: true,
		onData: ({ data }) =>
			handleScheduleViewRefresh({
				...range,
				refetch: () => refetchThrottled(refetchWhenFocused, intervalMs),
				subscriptionDidChangePayload: data.data?.scheduleDidChange,
			}),
	});
	useMissedEvents(refetchWhenFocused);
	// The order matters: the second hook fetches what the first one notes, and only once.
	useCameBackOnlineAfter(noteMissedChanges, 1);
	useRefetchOnConnection(refetchMissedChanges);
}

function useScheduleRefetch(fetch: () => unknown, rangeKey: string) {
	const fetchRef = useLatest(fetch);
	// A new range doesn't wait for the previous range's result.
	// biome-ignore lint/correctness/useExhaustiveDependencies: recreated for each range
	const scheduleRefetch = useMemo(
		() => createScheduleRefetch(() => fetchRef.current()),
		[rangeKey],
	);
	useEffect(() => scheduleRefetch.stop, [scheduleRefetch]);
	return scheduleRefetch;
}
