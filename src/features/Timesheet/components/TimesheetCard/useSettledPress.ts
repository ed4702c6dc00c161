import { useRef } from "react";
import { TimeSheetStatus } from "./types";

const PAUSE = 500;

/**
 * A second tap with wet hands would hit what the first one has just put under the finger: the clock of the
 * whole day in place of the visit's timer. So for half a second nothing happens there.
 */
export function useSettledPress(status: TimeSheetStatus, press: () => void): () => void {
	const last = useRef({ status, at: Number.NEGATIVE_INFINITY });
	const isFirst = useRef(true);
	const hasChanged = last.current.status !== status;
	if (hasChanged || (isFirst.current && status === TimeSheetStatus.RUNNING))
		last.current = { status, at: performance.now() };
	isFirst.current = false;
	return () => {
		if (performance.now() - last.current.at >= PAUSE) press();
	};
}
