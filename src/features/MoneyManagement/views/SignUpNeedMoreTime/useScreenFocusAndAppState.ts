import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useLatest } from "@/utils/useLatest";

/** Calls `callback` when the user returns to the screen or to the app, at most once per `minimumIntervalMs`. */
export function useScreenFocusAndAppState(
	callback: () => unknown,
	minimumIntervalMs: number,
): void {
	const latestRef = useLatest({ callback, minimumIntervalMs });
	const nextCallAtRef = useRef(0);
	const callIfDue = useCallback(() => {
		if (Date.now() < nextCallAtRef.current) return;
		nextCallAtRef.current = Date.now() + latestRef.current.minimumIntervalMs;
		latestRef.current.callback();
	}, []);
	useFocusEffect(callIfDue);
	useOnAppActiveState(callIfDue);
}
