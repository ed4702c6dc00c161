import { Storage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./types";

/**
 * A cache of the database, which only this file writes. A read takes a slow phone a millisecond, and the tab
 * bar alone does eight for each screen that opens.
 */
const cachedTexts = new Map<string, string | null>();
let cachedKeys: Set<string> | undefined;

/** Longer texts, such as the day's plan, are read once and needn't stay in memory. */
const MAX_CACHED_LENGTH = 50_000;

function updateCache(key: string, text: string | null): void {
	if (text === null || text.length < MAX_CACHED_LENGTH) cachedTexts.set(key, text);
	if (text === null) cachedKeys?.delete(key);
	else cachedKeys?.add(key);
}

export const kv: KeyValueStore = {
	read(key) {
		const text = cachedTexts.get(key);
		if (text !== undefined) return text;
		const storedText = Storage.getItemSync(key);
		updateCache(key, storedText);
		return storedText;
	},
	write(key, text) {
		// If writing fails, the next read asks the database.
		cachedTexts.delete(key);
		Storage.setItemSync(key, text);
		updateCache(key, text);
	},
	remove(key) {
		try {
			Storage.removeItemSync(key);
		} catch {
			// A deletion needs some room, too. On a full phone, the key only counts as deleted while the app runs: it is
			// taken off the list of keys, which has to be known for that.
			kv.keys();
		}
		updateCache(key, null);
	},
	keys() {
		cachedKeys ??= new Set(Storage.getAllKeysSync());
		return [...cachedKeys];
	},
};
