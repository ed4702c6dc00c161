import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";
import { requestTimings } from "./requestTimings";

let count = 0;
const { listen, notify } = createListeners();

function add(change: number) {
	count += change;
	notify();
}

/** Runs `check`; `useIsChecking` is true while it takes longer than `times.silence`. */
export async function runCheck<Value>(check: () => Promise<Value>): Promise<Value> {
	let isTold = false;
	const timer = setTimeout(() => {
		isTold = true;
		add(1);
	}, requestTimings.slowCheckMs);
	try {
		return await check();
	} finally {
		clearTimeout(timer);
		if (isTold) add(-1);
	}
}

/** Whether the app has been checking the outcome of a request for longer than `times.silence`. */
export const useIsChecking = (): boolean => useSyncExternalStore(listen, () => count > 0);
