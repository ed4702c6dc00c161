import { useSyncExternalStore } from "react";
import { times } from "./times";

let count = 0;
const listeners = new Set<() => void>();

function add(change: number) {
	count += change;
	for (const listener of listeners) listener();
}

/** Does something that people are told of when it takes longer. */
export async function whileChecking<Value>(check: () => Promise<Value>): Promise<Value> {
	let isTold = false;
	const timer = setTimeout(() => {
		isTold = true;
		add(1);
	}, times.silence);
	try {
		return await check();
	} finally {
		clearTimeout(timer);
		if (isTold) add(-1);
	}
}

const subscribe = (listener: () => void) => {
	listeners.add(listener);
	return () => void listeners.delete(listener);
};

/** Whether the app has been finding out for some seconds what became of something that it sent. */
export const useIsChecking = (): boolean => useSyncExternalStore(subscribe, () => count > 0);
