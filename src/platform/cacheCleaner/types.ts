interface CleaningResult {
	deletedCount: number;
	/** Bytes. */
	totalSize: number;
}

export interface CacheCleaner {
	/**
	 * Deletes the app's copies of photos, documents and shared files that are last changed before `changedBefore`, in
	 * milliseconds. Files for whose name `isNeeded` answers true stay.
	 */
	clear(isNeeded: (fileName: string) => boolean, changedBefore: number): Promise<CleaningResult>;
}
