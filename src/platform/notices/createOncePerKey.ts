/**
 * Phones report one press in several ways: to the listener, to the background task, and as the last press, which
 * remains after a reload. The returned function handles each key once. Later calls get the first one's result: Android
 * ends a closed app's script once its task is over, so the task has to wait for what the first report has started.
 */
export function createOncePerKey(): (key: string, handle: () => unknown) => unknown {
	const results = new Map<string, unknown>();
	return (key, handle) => {
		if (!results.has(key)) results.set(key, handle());
		return results.get(key);
	};
}
