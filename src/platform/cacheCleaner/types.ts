interface Cleared {
	deletedCount: number;
	/** Bytes. */
	totalSize: number;
}

export interface CacheCleaner {
	/**
	 * Deletes what the app has made and picked of photos, documents and shared files, if that was `before` a time,
	 * in milliseconds. Of each file `isNeeded` is asked by its name.
	 */
	clear(isNeeded: (fileName: string) => boolean, before: number): Promise<Cleared>;
}
