import { kv } from "@/platform/kv";
import { PERSISTED_OPERATION_PREFIX } from "./keys";
import type { Owner } from "./signedInOwner";
import { survivesLogout } from "./survivors";

type Listener = () => void;
const listeners = new Map<string, Set<Listener>>();
const tell = (key: string) => {
	for (const listener of [...(listeners.get(key) ?? [])]) listener();
};

/** Hears each writing and removal of a key until the returned function is called. */
export function onStored(key: string, listener: Listener): () => void {
	const all = listeners.get(key) ?? new Set();
	listeners.set(key, all.add(listener));
	return () => all.delete(listener);
}

/** What may be stored: a text as it is, anything else as its JSON. */
export type Storable = string | boolean | object;

/**
 * The app's small store: at once, across restarts, with and without screens. Tokens never go here.
 * An absent key is `undefined`, which differs from a stored false.
 */
export const storage = {
	readString(key: string): string | undefined {
		return kv.read(key) || undefined;
	},

	/** A text that isn't JSON counts as nothing. */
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
		return text === "true" ? true : text === "false" ? false : undefined;
	},

	write(key: string, value: Storable): void {
		kv.write(key, typeof value === "string" ? value : JSON.stringify(value));
		tell(key);
	},

	remove(key: string): void {
		kv.remove(key);
		tell(key);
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
	 * Forgets the signed-in person at logout and at a change of business, with the half-typed forms of whoever leaves
	 * by his own will. What stays is decided in `survivors.ts`. Never throws.
	 */
	removeCache(leaving?: Owner): void {
		try {
			for (const key of kv.keys()) {
				if (!survivesLogout(key, leaving)) storage.remove(key);
			}
		} catch {
			// The other steps of the logout must still run.
		}
	},
};
