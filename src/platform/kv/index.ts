import { Storage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./types";

/**
 * A cache of the database, which only this file writes. A read takes a slow phone a millisecond, and the tab
 * bar alone does eight for each screen that opens.
 */
const known = new Map<string, string | null>();
let keys: Set<string> | undefined;

/** Longer texts, such as the day's plan, are read once and needn't stay in memory. */
const LONGEST = 50_000;

function note(key: string, text: string | null): void {
	if (text === null || text.length < LONGEST) known.set(key, text);
	if (text === null) keys?.delete(key);
	else keys?.add(key);
}

export const kv: KeyValueStore = {
	read(key) {
		const text = known.get(key);
		if (text !== undefined) return text;
		const stored = Storage.getItemSync(key);
		note(key, stored);
		return stored;
	},
	write(key, text) {
		// If writing fails, the next read asks the database.
		known.delete(key);
		Storage.setItemSync(key, text);
		note(key, text);
	},
	remove(key) {
		try {
			Storage.removeItemSync(key);
		} catch {
			// A deletion needs some room, too. On a full phone, the key only counts as deleted while the app runs: it is
			// taken off the list of keys, which has to be known for that.
			kv.keys();
		}
		note(key, null);
	},
	keys() {
		keys ??= new Set(Storage.getAllKeysSync());
		return [...keys];
	},
};
