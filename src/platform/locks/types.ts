export interface Locks {
	/**
	 * Calls `onHeld` once no other tab holds the lock, and tells whether one did. Returns a function that
	 * releases it.
	 */
	hold(name: string, onHeld: (hadToWait: boolean) => void): () => void;
}
