/** What the service sends to phones. Data alone shows nothing by itself. */
export interface PushMessage {
	notification?: { title?: string; body?: string };
	data?: Record<string, string | undefined>;
}

export interface Push {
	/** Hears the messages that arrive while the app is open, until the returned function is called. */
	onMessage(listener: (message: PushMessage) => unknown): () => void;
	/** Hears the others, also when the phone starts the script only for them. Set up once, at the start. */
	onBackgroundMessage(handler: (message: PushMessage) => Promise<unknown>): void;
	subscribe(topic: string): Promise<unknown>;
	unsubscribe(topic: string): Promise<unknown>;
}
