import { NavigationContext } from "@react-navigation/native";
import { use, useCallback, useEffect, useRef } from "react";
import { useLatest } from "@/utils/useLatest";

/** Hidden screens are updated after this time, so that the schedule is current if the phone goes offline. */
const PATIENCE = 5 * 60_000;
/** Waits for the screen's transition, which a large answer would interrupt. */
const TRANSITION = 400;

interface Fetching {
	fetchAgain: () => unknown;
	noteMissed: () => void;
	/** Fetches if changes were noted. */
	fetchMissed: () => unknown;
}

/**
 * Delays the updates of a screen that isn't focused: missed changes are fetched once, when the screen is focused or
 * after five minutes. `canWait` is for data that no screen shows.
 */
export function useWhenSeen(fetching: Fetching, canWait: boolean): () => void {
	const latest = useLatest(fetching);
	const navigation = use(NavigationContext);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

	const fetchIn = useCallback((delay: number) => {
		clearTimeout(timer.current);
		timer.current = setTimeout(() => {
			timer.current = undefined;
			latest.current.fetchMissed();
		}, delay);
	}, []);
	useEffect(() => {
		const stop = navigation?.addListener("focus", () => fetchIn(TRANSITION));
		return () => {
			stop?.();
			clearTimeout(timer.current);
			timer.current = undefined;
		};
	}, [navigation, fetchIn]);

	return useCallback(() => {
		if (!canWait && (!navigation || navigation.isFocused()))
			return void latest.current.fetchAgain();
		latest.current.noteMissed();
		if (timer.current === undefined) fetchIn(PATIENCE);
	}, [navigation, canWait, fetchIn]);
}
