const callers = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/**
 * Calls back every second until the returned function is called. All callers share one timer: two displays of one clock
 * could differ otherwise, and each timer wakes the phone.
 */
export function everySecond(caller: () => void): () => void {
	callers.add(caller);
	timer ??= setInterval(() => {
		for (const each of [...callers]) each();
	}, 1000);
	return () => {
		callers.delete(caller);
		if (callers.size) return;
		clearInterval(timer);
		timer = undefined;
	};
}
