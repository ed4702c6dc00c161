import { useCallback, useRef } from "react";
import { useLatest } from "@/utils/useLatest";

/** Lets a form's last step, such as going back, happen once: a save that got through twice leaves one screen. */
export function useDoubleSubmitGuard<Values extends unknown[]>(
	callback: (...values: Values) => void,
): (...values: Values) => void {
	const latest = useLatest(callback);
	const isDone = useRef(false);
	return useCallback((...values: Values) => {
		if (isDone.current) return;
		latest.current(...values);
		isDone.current = true;
	}, []);
}
