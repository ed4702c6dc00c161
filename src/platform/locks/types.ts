export interface Locks {
	/**
	 * Calls back once nobody else who shares this store holds the name, and says whether somebody did.
	 * The returned function gives it up.
	 */
	hold(name: string, onHeld: (hadToWait: boolean) => void): () => void;
}
