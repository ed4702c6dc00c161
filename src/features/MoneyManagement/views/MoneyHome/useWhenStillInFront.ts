import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";

/** People see where they are before something opens over it. */
const DELAY = 1200;

/** Runs a moment after `isDue`, unless another screen has come in front by then; then when one comes back. */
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
