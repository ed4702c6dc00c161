import { useCallback, useRef, useState } from "react";
import { useLatest } from "@/utils/useLatest";

/**
 * Lets one call of an action through until its promise settles, and says whether one is under way. Calls
 * made meanwhile get its outcome and do nothing: a second quick press arrives before the button rests.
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
