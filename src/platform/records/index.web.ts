import { createStore, del, get, set, values } from "idb-keyval";
import type { KeptFiles, Records } from "./types";

interface Store {
	get(key: string): Promise<unknown>;
	set(key: string, value: unknown): Promise<void>;
	remove(key: string): Promise<void>;
	values(): Promise<unknown[]>;
}

/** The browser's database; in memory where there is none (tests). */
function openStore(name: string): Store {
	if (!globalThis.indexedDB) return openMemoryStore(name);
	const store = createStore(`brisko ${name}`, "entries");
	return {
		get: (key) => get(key, store),
		set: (key, value) => set(key, value, store),
		remove: (key) => del(key, store),
		values: () => values(store),
	};
}

const memoryStores = new Map<string, Map<string, unknown>>();

function openMemoryStore(name: string): Store {
	const entries = memoryStores.get(name) ?? new Map<string, unknown>();
	memoryStores.set(name, entries);
	return {
		get: async (key) => entries.get(key),
		set: async (key, value) => void entries.set(key, value),
		remove: async (key) => void entries.delete(key),
		values: async () => [...entries.values()],
	};
}

export function openRecords(name: string): Records {
	const store = openStore(name);
	return {
		load: () => store.values(),
		// Serialised as on phones, so that values which JSON can't hold are lost here too.
		save: (id, record) => store.set(id, JSON.parse(JSON.stringify(record))),
		remove: (id) => store.remove(id),
	};
}

const openContents = () => openStore("files");

/** An object URL is only valid until the page is closed, so the content itself is stored. */
export const keptFiles: KeptFiles = {
	async keep(name, file) {
		const content = file.file ?? (await (await fetch(file.uri)).blob());
		await openContents().set(name, content);
		return { ...file, file: content };
	},
	async find(name) {
		const content = (await openContents().get(name)) as Blob | undefined;
		return content && { uri: URL.createObjectURL(content), file: content };
	},
	remove: (name) => openContents().remove(name),
};
