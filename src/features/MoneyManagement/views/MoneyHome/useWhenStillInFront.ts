import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";

/** The user should see the screen before something opens over it. */
const DELAY = 1200;

/** Runs shortly after `isDue`. If another screen is in front by then, it waits until this one is back. */
export function useWhenStillInFront(isDue: boolean, run: () => void): void {
	const latest = useLatest(run);
	useFocusEffect(
		useCallback(() => {
			if (!isDue) return;
			const timer = setTimeout(() => latest.current(), DELAY);
			return () => clearTimeout(timer);
		}, [isDue]),
	);
}
