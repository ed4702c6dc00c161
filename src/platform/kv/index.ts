import { Storage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./types";

/**
 * What the database holds: only this file writes there. To ask it takes a small phone a millisecond, and the tab bar
 * alone would ask eight times for each screen that is opened.
 */
const known = new Map<string, string | null>();
let keys: Set<string> | undefined;

/** The day's plan is read once, and needn't fill the memory too. */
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
		// Should that fail, the database is asked what it has.
		known.delete(key);
		Storage.setItemSync(key, text);
		note(key, text);
	},
	remove(key) {
		known.delete(key);
		Storage.removeItemSync(key);
		note(key, null);
	},
	keys() {
		keys ??= new Set(Storage.getAllKeysSync());
		return [...keys];
	},
};
