export interface NetworkState {
	/** Null until the phone has reported it. */
	isConnected: boolean | null;
	isInternetReachable: boolean | null;
	/** "unknown", "none", "wifi", "cellular" and the like. */
	type: string;
	details: unknown;
}

export interface Net {
	/** Calls the listener with the current state soon, then with each change, until the returned function is called. */
	listen(listener: (state: NetworkState) => void): () => void;
}
