import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useErrorToShow } from "@/components/LoadAndError";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useSelectedDate } from "@/providers/ScheduleStore";
import { useLatest } from "@/utils/useLatest";
import { useSelectedScheduleView } from "./useSelectedScheduleView";

interface ScheduleQuery {
	/** Whether the cache or the service has returned the day. */
	hasData: boolean;
	error: Error | undefined;
	refetch: () => Promise<unknown>;
}

/** What each view of the schedule shows while its query is loading or after it has failed. */
export function useScheduleStatus({ hasData, error, refetch }: ScheduleQuery) {
	const hasFailed = !hasData && error !== undefined;
	const [retry, isRetrying] = useRetryOnReturn(hasFailed, refetch);
	const visibleError = useErrorToShow(error, hasData);
	return {
		/** Only while nothing is cached: updates load in the background. */
		loading: !hasData,
		error: hasFailed && isRetrying ? undefined : visibleError,
		onRetry: hasFailed ? retry : undefined,
	};
}

/** Retries a failed query whenever the user returns to it, or presses its day. */
function useRetryOnReturn(hasFailed: boolean, refetch: () => Promise<unknown>) {
	// A new value with each press, even of the same day.
	const [selectedDate] = useSelectedDate();
	const [selectedView] = useSelectedScheduleView();
	const latestHasFailedRef = useLatest(hasFailed);
	const [retry, isRetrying] = useOneAtATime(refetch);
	const retryIfFailed = useCallback(() => {
		// The query itself reports an error.
		if (latestHasFailedRef.current) retry().catch(() => undefined);
	}, [retry]);
	// Otherwise the day would look empty as soon as the offline banner is gone.
	useRefetchOnConnection(retryIfFailed);
	useFocusEffect(
		// biome-ignore lint/correctness/useExhaustiveDependencies: also retries when the day or the view changes
		useCallback(() => retryIfFailed(), [retryIfFailed, selectedDate, selectedView]),
	);
	return [retry, isRetrying] as const;
}
