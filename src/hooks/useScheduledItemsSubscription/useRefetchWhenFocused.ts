import { NavigationContext } from "@react-navigation/native";
import { use, useCallback, useEffect, useRef } from "react";
import { useLatest } from "@/utils/useLatest";

/** Hidden screens are updated after this time, so that the schedule is current if the phone goes offline. */
const HIDDEN_SCREEN_DELAY_MS = 5 * 60_000;
/** Waits for the screen's transition, which a large result would interrupt. */
const TRANSITION_MS = 400;

interface ScheduleRefetch {
	refetch: () => unknown;
	noteMissedChanges: () => void;
	refetchMissedChanges: () => unknown;
}

/**
 * Delays the updates of a screen that isn't focused: missed changes are fetched once, when the screen is focused or
 * after five minutes. `canWait` is for data that no screen shows.
 */
export function useRefetchWhenFocused(
	scheduleRefetch: ScheduleRefetch,
	canWait: boolean,
): () => void {
	const scheduleRefetchRef = useLatest(scheduleRefetch);
	const navigation = use(NavigationContext);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

	const refetchAfter = useCallback((delayMs: number) => {
		clearTimeout(timer.current);
		timer.current = setTimeout(() => {
			timer.current = undefined;
			scheduleRefetchRef.current.refetchMissedChanges();
		}, delayMs);
	}, []);
	useEffect(() => {
		const removeListener = navigation?.addListener("focus", () => refetchAfter(TRANSITION_MS));
		return () => {
			removeListener?.();
			clearTimeout(timer.current);
			timer.current = undefined;
		};
	}, [navigation, refetchAfter]);

	return useCallback(() => {
		const isVisible = !navigation || navigation.isFocused();
		if (isVisible && !canWait) {
			scheduleRefetchRef.current.refetch();
			return;
		}
		scheduleRefetchRef.current.noteMissedChanges();
		if (timer.current === undefined) refetchAfter(HIDDEN_SCREEN_DELAY_MS);
	}, [navigation, canWait, refetchAfter]);
}
