import type { LocalFile } from "../pictures/types";

/** What a queue keeps across restarts and updates of the app: plain records by their ids. */
export interface Records {
	/** Each by itself: one that is damaged comes as its text, or as `undefined` when the phone can't read it. */
	load(): Promise<unknown[]>;
	/** Replaces one of the same id. */
	save(id: string, record: object): Promise<void>;
	remove(id: string): Promise<void>;
}

/**
 * Files of the app's own, by name. What a picker gives is only lent, and the folder's address changes
 * when the app is updated.
 */
export interface KeptFiles {
	/** Copies the file; the copy is what is to be shown and sent. */
	keep(name: string, file: LocalFile): Promise<LocalFile>;
	find(name: string): Promise<LocalFile | undefined>;
	remove(name: string): Promise<void>;
}
