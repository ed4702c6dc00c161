const isObject = (value: unknown): value is Record<string, unknown> =>
	typeof value === "object" && value !== null && !("__ref" in value);

/** Merges lists and objects without an id part by part, since screens request different fields. */
export function mergeDeeply(existing: unknown, incoming: unknown): unknown {
	if (Array.isArray(incoming))
		return incoming.map((item, index) =>
			mergeDeeply(Array.isArray(existing) ? existing[index] : undefined, item),
		);
	if (!isObject(existing) || !isObject(incoming)) return incoming;
	const mergedEntries = Object.entries(incoming).map(([key, value]) => [
		key,
		mergeDeeply(existing[key], value),
	]);
	return { ...existing, ...Object.fromEntries(mergedEntries) };
}
