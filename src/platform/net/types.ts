export interface NetworkState {
	/** Null while the phone hasn't said. */
	isConnected: boolean | null;
	isInternetReachable: boolean | null;
	/** "unknown", "none", "wifi", "cellular" and the like. */
	type: string;
	details: unknown;
}

export interface Net {
	/** Reports the present state soon, then each change, until the returned function is called. */
	listen(listener: (state: NetworkState) => void): () => void;
}
