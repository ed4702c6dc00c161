import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useLatest } from "@/utils/useLatest";

/** Calls `callback` when the user returns to the screen or to the app, at most once per `minimumInterval` (in ms). */
export function useScreenFocusAndAppState(callback: () => unknown, minimumInterval: number): void {
	const latest = useLatest({ callback, minimumInterval });
	const nextAt = useRef(0);
	const attempt = useCallback(() => {
		if (Date.now() < nextAt.current) return;
		nextAt.current = Date.now() + latest.current.minimumInterval;
		latest.current.callback();
	}, []);
	useFocusEffect(attempt);
	useOnAppActiveState(attempt);
}
