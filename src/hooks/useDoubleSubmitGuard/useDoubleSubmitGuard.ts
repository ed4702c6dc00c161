import { useCallback, useRef } from "react";
import { useLatest } from "@/utils/useLatest";

/** Calls a form's last step, such as going back, only once: a save that runs twice must not close two screens. */
export function useDoubleSubmitGuard<Values extends unknown[]>(
	callback: (...values: Values) => void,
): (...values: Values) => void {
	const callbackRef = useLatest(callback);
	const hasRun = useRef(false);
	return useCallback((...values: Values) => {
		if (hasRun.current) return;
		callbackRef.current(...values);
		hasRun.current = true;
	}, []);
}
