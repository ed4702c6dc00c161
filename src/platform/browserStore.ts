import type { KeyValueStore } from "./kv/types";

/** A part of the browser's storage under a prefix of its own; in memory where there is none (tests). */
export function browserStore(prefix: string): KeyValueStore {
	const storage = globalThis.localStorage ?? createMemoryStorage();
	return {
		read: (key) => storage.getItem(prefix + key),
		write: (key, text) => storage.setItem(prefix + key, text),
		remove: (key) => storage.removeItem(prefix + key),
		keys: () =>
			Array.from({ length: storage.length }, (_, index) => storage.key(index) ?? "")
				.filter((key) => key.startsWith(prefix))
				.map((key) => key.slice(prefix.length)),
	};
}

function createMemoryStorage(): Pick<
	Storage,
	"getItem" | "setItem" | "removeItem" | "key" | "length"
> {
	const entries = new Map<string, string>();
	return {
		getItem: (key) => entries.get(key) ?? null,
		setItem: (key, text) => {
			entries.set(key, text);
		},
		removeItem: (key) => {
			entries.delete(key);
		},
		key: (index) => [...entries.keys()][index] ?? null,
		get length() {
			return entries.size;
		},
	};
}
