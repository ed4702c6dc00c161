interface Cleared {
	deletedCount: number;
	/** Bytes. */
	totalSize: number;
}

export interface CacheCleaner {
	/**
	 * Deletes the copies that the picker of photos has made in earlier runs of the app. Those of this run may
	 * still be in use by an open form; of the others `isNeeded` is asked by the file's name.
	 */
	clearImagePickerTempFiles(isNeeded: (fileName: string) => boolean): Promise<Cleared>;
}
