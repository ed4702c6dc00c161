import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

const INTERVAL = 10_000;

/** Runs both in parallel every ten seconds while the screen is focused, never twice at a time. */
export function useLocationPolling(first: () => Promise<void>, second: () => Promise<void>): void {
	const isRunning = useRef(false);
	useFocusEffect(
		useCallback(() => {
			const timer = setInterval(async () => {
				if (isRunning.current) return;
				isRunning.current = true;
				await Promise.allSettled([first(), second()]);
				isRunning.current = false;
			}, INTERVAL);
			return () => clearInterval(timer);
		}, [first, second]),
	);
}
