/** A message that the service sends to phones. Without `notification` the phone shows nothing. */
export interface PushMessage {
	notification?: { title?: string; body?: string };
	data?: Record<string, string | undefined>;
}

export interface Push {
	/** Calls the listener for messages that arrive while the app is open, until the returned function is called. */
	onMessage(listener: (message: PushMessage) => unknown): () => void;
	/**
	 * Sets the handler of all other messages, also of those for which the phone starts the script in the
	 * background. Call it once, at the start.
	 */
	onBackgroundMessage(handler: (message: PushMessage) => Promise<unknown>): void;
	subscribe(topic: string): Promise<unknown>;
	unsubscribe(topic: string): Promise<unknown>;
}
