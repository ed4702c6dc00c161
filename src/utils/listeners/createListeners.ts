/** Those who want to hear of every change of something, as `useSyncExternalStore` asks for them. */
export function createListeners() {
	const listeners = new Set<() => void>();
	return {
		listen(listener: () => void): () => void {
			listeners.add(listener);
			return () => void listeners.delete(listener);
		},
		tell(): void {
			for (const listener of [...listeners]) listener();
		},
	};
}
