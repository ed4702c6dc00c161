import { useCallback, useRef, useState } from "react";
import { useLatest } from "@/utils/useLatest";

/**
 * Lets one call of an action through until its promise settles, and says whether one is under way. Further
 * calls do nothing: a second quick press arrives before the button is drawn as resting.
 */
export function useOneAtATime<Arguments extends unknown[], Result>(
	action: (...values: Arguments) => Promise<Result> | Result,
): [run: (...values: Arguments) => Promise<Result | undefined>, isRunning: boolean] {
	const latest = useLatest(action);
	const isBusy = useRef(false);
	const [isRunning, setIsRunning] = useState(false);
	const run = useCallback(async (...values: Arguments) => {
		if (isBusy.current) return undefined;
		isBusy.current = true;
		setIsRunning(true);
		try {
			return await latest.current(...values);
		} finally {
			isBusy.current = false;
			setIsRunning(false);
		}
	}, []);
	return [run, isRunning];
}
