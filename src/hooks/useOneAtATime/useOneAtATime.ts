import { useCallback, useRef, useState } from "react";
import { useLatest } from "@/utils/useLatest";

/**
 * Runs an action only once at a time, and returns whether it is running. Calls made meanwhile share its promise: a
 * second quick tap arrives before the button is disabled.
 */
export function useOneAtATime<Arguments extends unknown[], Result>(
	action: (...values: Arguments) => Promise<Result> | Result,
): [run: (...values: Arguments) => Promise<Result>, isRunning: boolean] {
	const latest = useLatest(action);
	const running = useRef<Promise<Result>>(undefined);
	const [isRunning, setIsRunning] = useState(false);
	const run = useCallback((...values: Arguments): Promise<Result> => {
		if (running.current) return running.current;
		setIsRunning(true);
		const outcome = (async () => latest.current(...values))().finally(() => {
			running.current = undefined;
			setIsRunning(false);
		});
		running.current = outcome;
		return outcome;
	}, []);
	return [run, isRunning];
}
