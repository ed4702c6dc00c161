/** The phone's store for credentials, each under a key. */
export interface Secrets {
	/**
	 * Undefined for a missing entry; rejects if the phone refuses to read. `onOldFormat` is called if an earlier
	 * version of the app wrote the entry in Android's older storage format.
	 */
	read(key: string, onOldFormat?: () => void): Promise<string | undefined>;
	write(key: string, secret: string): Promise<void>;
	remove(key: string): Promise<void>;
	keys(): Promise<string[]>;
	/** Whether a read failed because of the entry itself, so that no later one will succeed. */
	isDamaged(error: unknown): boolean;
}
