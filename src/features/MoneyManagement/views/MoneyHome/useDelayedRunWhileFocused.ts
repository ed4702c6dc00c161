import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";

/** The user should see the screen before something opens over it. */
const OPENING_DELAY_MS = 1200;

/** Calls `run` shortly after `isDue` is true. If another screen is in front by then, it waits until this one is back. */
export function useDelayedRunWhileFocused(isDue: boolean, run: () => void): void {
	const latestRunRef = useLatest(run);
	useFocusEffect(
		useCallback(() => {
			if (!isDue) return;
			const timer = setTimeout(() => latestRunRef.current(), OPENING_DELAY_MS);
			return () => clearTimeout(timer);
		}, [isDue]),
	);
}
