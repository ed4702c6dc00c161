/** A list of change listeners, in the form that `useSyncExternalStore` needs. */
export function createListeners() {
	const listeners = new Set<() => void>();
	return {
		subscribe(listener: () => void): () => void {
			listeners.add(listener);
			return () => void listeners.delete(listener);
		},
		notify(): void {
			for (const listener of [...listeners]) listener();
		},
	};
}
