/** Other browser tabs of the app, which use the same storage. */
export interface OtherTabs {
	/**
	 * Calls the listener when another tab changes this key of the key-value store, until the returned function
	 * is called.
	 */
	listen(
		key: string,
		listener: (oldText: string | null, newText: string | null) => void,
	): () => void;
}
