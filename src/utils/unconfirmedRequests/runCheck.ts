import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";
import { requestTimings } from "./requestTimings";

let slowCheckCount = 0;
const { subscribe, notify } = createListeners();

function changeSlowCheckCount(change: 1 | -1): void {
	slowCheckCount += change;
	notify();
}

/** Runs `check`. While it takes longer than `slowCheckMs`, `useIsChecking` is true. */
export async function runCheck<Value>(check: () => Promise<Value>): Promise<Value> {
	let isSlow = false;
	const timer = setTimeout(() => {
		isSlow = true;
		changeSlowCheckCount(1);
	}, requestTimings.slowCheckMs);
	try {
		return await check();
	} finally {
		clearTimeout(timer);
		if (isSlow) changeSlowCheckCount(-1);
	}
}

/** Whether a check of a request's outcome takes so long that the user should know of it. */
export const useIsChecking = (): boolean =>
	useSyncExternalStore(subscribe, () => slowCheckCount > 0);
