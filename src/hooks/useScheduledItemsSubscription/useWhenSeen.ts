import { NavigationContext } from "@react-navigation/native";
import { use, useCallback, useEffect, useRef } from "react";
import { useLatest } from "@/utils/useLatest";

/** Whoever loses the line next has the present plan all the same. */
const PATIENCE = 5 * 60_000;
/** A large answer would stop the screen halfway in. */
const TRANSITION = 400;

interface Fetching {
	fetchAgain: () => unknown;
	noteMissed: () => void;
	/** Fetches what was noted, if anything was. */
	fetchMissed: () => unknown;
}

/**
 * A screen that isn't in front needs no news: what came meanwhile is fetched once when it gets there, or when
 * nobody has come back for five minutes. `canWait` is for what no screen shows.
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
