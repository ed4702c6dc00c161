/** Pages of the app that use the same storage at the same time. */
export interface OtherTabs {
	/** Hears when another one changes a key of the key-value store, until the returned function is called. */
	listen(key: string, listener: (before: string | null, after: string | null) => void): () => void;
}
