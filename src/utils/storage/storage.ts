import { kv } from "@/platform/kv";
import { PERSISTED_OPERATION_PREFIX } from "./keys";
import { isKeptAtLogout } from "./keysKeptAtLogout";

type Listener = () => void;
const listenersByKey = new Map<string, Set<Listener>>();

function notifyListeners(key: string): void {
	const listeners = [...(listenersByKey.get(key) ?? [])];
	for (const listener of listeners) listener();
}

/** Calls the listener at each write or removal of a key, until the returned function is called. */
export function onStorageChange(key: string, listener: Listener): () => void {
	const listeners = listenersByKey.get(key) ?? new Set();
	listeners.add(listener);
	listenersByKey.set(key, listeners);
	return () => listeners.delete(listener);
}

/** What may be stored. Strings are stored as they are, anything else as JSON. */
export type Storable = string | boolean | object;

/**
 * The app's small key-value store. It is synchronous, persistent, and works without screens. Never store tokens here. A
 * missing key is `undefined`, which differs from a stored false.
 */
export const storage = {
	/** Undefined for an empty text, too. */
	readString(key: string): string | undefined {
		return kv.read(key) || undefined;
	},

	/** Undefined if the text isn't JSON. */
	readObject<T>(key: string): T | undefined {
		const text = kv.read(key);
		if (!text) return undefined;
		try {
			return JSON.parse(text) as T;
		} catch {
			return undefined;
		}
	},

	readBoolean(key: string): boolean | undefined {
		const text = kv.read(key);
		if (text === "true") return true;
		if (text === "false") return false;
		return undefined;
	},

	write(key: string, value: Storable): void {
		kv.write(key, typeof value === "string" ? value : JSON.stringify(value));
		notifyListeners(key);
	},

	remove(key: string): void {
		kv.remove(key);
		notifyListeners(key);
	},

	multiRemove(keys: readonly string[]): void {
		for (const key of keys) storage.remove(key);
	},

	getAllKeys(): string[] {
		return kv.keys();
	},

	getGraphQLOperationKeys(): string[] {
		return kv.keys().filter((key) => key.startsWith(`${PERSISTED_OPERATION_PREFIX}-`));
	},

	/**
	 * Deletes the signed-in user's data at logout and at a change of business. `keysKeptAtLogout.ts` lists what
	 * stays. Never throws.
	 */
	removeCache(): void {
		try {
			for (const key of kv.keys()) {
				if (!isKeptAtLogout(key)) storage.remove(key);
			}
		} catch {
			// The logout's other steps must still run.
		}
	},
};
