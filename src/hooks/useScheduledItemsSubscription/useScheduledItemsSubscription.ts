import { useSubscription } from "@apollo/client/react";
import { useEffect, useMemo } from "react";
import { useMissedNews } from "@/graphql/clients";
import { SCHEDULE_DID_CHANGE_SUBSCRIPTION } from "@/graphql/documents";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useCameBackOnlineAfter, useRefetchOnConnection } from "@/providers/NetInfo";
import { useLatest } from "@/utils/useLatest";
import { createLatestAnswer } from "./latestAnswer";
import { handleScheduleViewRefresh, type ScheduleRefresh } from "./scheduleRefresh";
import { useWhenSeen } from "./useWhenSeen";

/** From so many appointments on the phone stands still for a moment to take an answer in. */
const MANY = 100;
/** Between two such answers for others' changes, of which there are many when the office plans. */
const PAUSE = 10_000;

/**
 * Keeps what a screen shows of a stretch of the schedule up to date: when somebody changes it, and when
 * news may have been missed, because nobody looked at the app or the line was down.
 */
export function useScheduledItemsSubscription({
	hasPermission = true,
	canWait = false,
	appointments = 0,
	refetch,
	...range
}: ScheduleRefresh & {
	hasPermission?: boolean;
	/** Nobody looks at it: some minutes late is early enough. */
	canWait?: boolean;
	/** How many the last answer had. */
	appointments?: number;
}): void {
	const answer = useLatestAnswer(refetch, `${+range.startAt} ${+range.endAt}`);
	const { noteMissed, fetchMissed, followChange } = answer;
	const fetchAgain = useWhenSeen(answer, canWait);
	useSubscription(SCHEDULE_DID_CHANGE_SUBSCRIPTION, {
		skip: !hasPermission,
		// Each message would draw the whole schedule again.
		ignoreResults: true,
		onData: ({ data }) =>
			handleScheduleViewRefresh({
				...range,
				refetch: () => followChange(fetchAgain, appointments > MANY ? PAUSE : 0),
				subscriptionDidChangePayload: data.data?.scheduleDidChange,
			}),
	});
	useMissedNews(fetchAgain);
	useOnAppActiveState(fetchAgain);
	// In this order: the second one fetches what the first one notes, and only once.
	useCameBackOnlineAfter(noteMissed, 1);
	useRefetchOnConnection(fetchMissed);
}

function useLatestAnswer(fetch: () => unknown, range: string) {
	const latest = useLatest(fetch);
	// Another day doesn't wait for the answer of the last one.
	// biome-ignore lint/correctness/useExhaustiveDependencies: begins anew for each range
	const answer = useMemo(() => createLatestAnswer(() => latest.current()), [range]);
	useEffect(() => answer.end, [answer]);
	return answer;
}
