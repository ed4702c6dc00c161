/**
 * Phones report one press in several ways: to the listener, to the background task, and as the last
 * press, which is still there after a reload. Answers true the first time only.
 */
export function createOnce(): (key: string) => boolean {
	const seen = new Set<string>();
	return (key) => !seen.has(key) && Boolean(seen.add(key));
}
