import { useSubscription } from "@apollo/client/react";
import { useMemo } from "react";
import { useMissedNews } from "@/graphql/clients";
import { SCHEDULE_DID_CHANGE_SUBSCRIPTION } from "@/graphql/documents";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useCameBackOnlineAfter, useRefetchOnConnection } from "@/providers/NetInfo";
import { useLatest } from "@/utils/useLatest";
import { handleScheduleViewRefresh, type ScheduleRefresh } from "./scheduleRefresh";
import { useWhenSeen } from "./useWhenSeen";

/**
 * Keeps what a screen shows of a stretch of the schedule up to date: when somebody changes it, and when
 * news may have been missed, because nobody looked at the app or the line was down.
 */
export function useScheduledItemsSubscription({
	hasPermission = true,
	canWait = false,
	refetch,
	...range
}: ScheduleRefresh & {
	hasPermission?: boolean;
	/** Nobody looks at it: some minutes late is early enough. */
	canWait?: boolean;
}): void {
	const answer = useLatestAnswer(refetch, `${+range.startAt} ${+range.endAt}`);
	const { noteMissed, fetchMissed } = answer;
	const fetchAgain = useWhenSeen(answer, canWait);
	useSubscription(SCHEDULE_DID_CHANGE_SUBSCRIPTION, {
		skip: !hasPermission,
		// Each message would draw the whole schedule again.
		ignoreResults: true,
		onData: ({ data }) =>
			handleScheduleViewRefresh({
				...range,
				refetch: fetchAgain,
				subscriptionDidChangePayload: data.data?.scheduleDidChange,
			}),
	});
	useMissedNews(fetchAgain);
	useOnAppActiveState(fetchAgain);
	// In this order: the second one fetches what the first one notes, and only once.
	useCameBackOnlineAfter(noteMissed, 1);
	useRefetchOnConnection(fetchMissed);
}

/**
 * Changes come in bursts, such as when the office moves a whole day. The first one fetches at once; those
 * that come before the answer share one more fetch after it, as the answer may not know of them yet. On a
 * weak line the news may come through and the answer not: it is fetched when the line is back.
 */
function useLatestAnswer(fetch: () => unknown, range: string) {
	const latest = useLatest(fetch);
	// Another day doesn't wait for the answer of the last one.
	// biome-ignore lint/correctness/useExhaustiveDependencies: begins anew for each range
	return useMemo(() => {
		let isFetching = false;
		let isOutdated = false;
		let isMissed = false;
		const fetchAgain = async () => {
			isOutdated = true;
			if (isFetching) return;
			isFetching = true;
			while (isOutdated) {
				isOutdated = false;
				try {
					await latest.current();
					isMissed = false;
				} catch {
					// The query itself tells of its failure.
					isMissed = true;
				}
			}
			isFetching = false;
		};
		const noteMissed = () => {
			isMissed = true;
		};
		const fetchMissed = () => {
			// One that is under way may have died with the line.
			if (isMissed || isFetching) void fetchAgain();
		};
		return { fetchAgain, noteMissed, fetchMissed };
	}, [range]);
}
