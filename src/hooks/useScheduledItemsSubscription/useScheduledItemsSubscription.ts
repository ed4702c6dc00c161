import { useSubscription } from "@apollo/client/react";
import { useEffect, useMemo } from "react";
import { useMissedEvents } from "@/graphql/clients";
import { SCHEDULE_DID_CHANGE_SUBSCRIPTION } from "@/graphql/documents";
import { useCameBackOnlineAfter, useRefetchOnConnection } from "@/providers/NetInfo";
import { useLatest } from "@/utils/useLatest";
import { createLatestAnswer } from "./latestAnswer";
import { handleScheduleViewRefresh, type ScheduleRefresh } from "./scheduleRefresh";
import { useWhenSeen } from "./useWhenSeen";

/** From this number of appointments on, handling an answer blocks the phone for a moment. */
const MANY = 100;
/** The pause between two such answers, since planning in the office causes many changes. */
const PAUSE = 10_000;

/**
 * Keeps a screen's part of the schedule up to date. Refetches when another user changes it, and when messages may have
 * been missed because the app was in the background or offline.
 */
export function useScheduledItemsSubscription({
	hasPermission = true,
	canWait = false,
	appointments = 0,
	pause = appointments > MANY ? PAUSE : 0,
	refetch,
	...range
}: ScheduleRefresh & {
	hasPermission?: boolean;
	/** No screen shows the data, so it may be some minutes late. */
	canWait?: boolean;
	/** The number of appointments in the last answer. */
	appointments?: number;
	/** The shortest time between two fetches after changes. */
	pause?: number;
}): void {
	const answer = useLatestAnswer(refetch, `${+range.startAt} ${+range.endAt}`);
	const { noteMissed, fetchMissed, followChange } = answer;
	const fetchAgain = useWhenSeen(answer, canWait);
	useSubscription(SCHEDULE_DID_CHANGE_SUBSCRIPTION, {
		skip: !hasPermission,
		// Otherwise each message would re-render the whole schedule.
		ignoreResults: true,
		onData: ({ data }) =>
			handleScheduleViewRefresh({
				...range,
				refetch: () => followChange(fetchAgain, pause),
				subscriptionDidChangePayload: data.data?.scheduleDidChange,
			}),
	});
	useMissedEvents(fetchAgain);
	// The order matters: the second hook fetches what the first one notes, and only once.
	useCameBackOnlineAfter(noteMissed, 1);
	useRefetchOnConnection(fetchMissed);
}

function useLatestAnswer(fetch: () => unknown, range: string) {
	const latest = useLatest(fetch);
	// A new range doesn't wait for the previous range's answer.
	// biome-ignore lint/correctness/useExhaustiveDependencies: recreated for each range
	const answer = useMemo(() => createLatestAnswer(() => latest.current()), [range]);
	useEffect(() => answer.end, [answer]);
	return answer;
}
