const callbacks = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/**
 * Calls back every second until the returned function is called. All callers share one timer: two displays of one clock
 * could differ otherwise, and each timer wakes the phone.
 */
export function everySecond(callback: () => void): () => void {
	callbacks.add(callback);
	timer ??= setInterval(() => {
		for (const runCallback of [...callbacks]) runCallback();
	}, 1000);
	return () => {
		callbacks.delete(callback);
		if (callbacks.size > 0) return;
		clearInterval(timer);
		timer = undefined;
	};
}
