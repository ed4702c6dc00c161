import type { LocalFile } from "../pictures/types";

/** A queue's storage: plain records by id, which outlive restarts and updates of the app. */
export interface Records {
	/**
	 * Reads every record on its own. A damaged one is returned as its text, or as `undefined` if the phone can't
	 * read it.
	 */
	load(): Promise<unknown[]>;
	/** Replaces a record with the same id. */
	save(id: string, record: object): Promise<void>;
	remove(id: string): Promise<void>;
}

/**
 * The app's own copies of files, by name. A picker's file is only temporary, and the folder's address changes
 * when the app is updated.
 */
export interface KeptFiles {
	/** Copies the file and returns the copy, which is the one to show and send. */
	keep(name: string, file: LocalFile): Promise<LocalFile>;
	find(name: string): Promise<LocalFile | undefined>;
	remove(name: string): Promise<void>;
}
