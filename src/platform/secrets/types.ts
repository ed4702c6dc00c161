/** The phone's store for credentials, each under a key. */
export interface Secrets {
	/** Nothing for a missing entry and for one that can't be read. */
	read(key: string): Promise<string | undefined>;
	write(key: string, secret: string): Promise<void>;
	remove(key: string): Promise<void>;
	keys(): Promise<string[]>;
}
