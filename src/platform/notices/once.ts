/**
 * Phones report one press in several ways: to the listener, to the background task, and as the last press,
 * which remains after a reload. The returned function is true only the first time for a key.
 */
export function createOnce(): (key: string) => boolean {
	const seen = new Set<string>();
	return (key) => !seen.has(key) && Boolean(seen.add(key));
}
