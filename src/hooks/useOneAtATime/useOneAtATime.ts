import { useCallback, useRef, useState } from "react";
import { useLatest } from "@/utils/useLatest";

/**
 * Runs an action only once at a time, and returns whether it is running. Calls made meanwhile share its promise: a
 * second quick tap arrives before the button is disabled.
 */
export function useOneAtATime<Arguments extends unknown[], Result>(
	action: (...values: Arguments) => Promise<Result> | Result,
): [run: (...values: Arguments) => Promise<Result>, isRunning: boolean] {
	const actionRef = useLatest(action);
	const runningAction = useRef<Promise<Result>>(undefined);
	const [isRunning, setIsRunning] = useState(false);
	const run = useCallback((...values: Arguments): Promise<Result> => {
		if (runningAction.current) return runningAction.current;
		setIsRunning(true);
		const result = (async () => actionRef.current(...values))().finally(() => {
			runningAction.current = undefined;
			setIsRunning(false);
		});
		runningAction.current = result;
		return result;
	}, []);
	return [run, isRunning];
}
