/** "requested": an agent asks to see the screen, and waits for an answer. */
export type SharingState = "none" | "requested" | "active";

/** The service through which somebody at our support looks at the screen and helps to use the app. */
export interface ScreenSharing {
	/** The build has a key of the service. */
	isAvailable(): boolean;
	/** Lets agents ask from now on. They see who it is by these texts. */
	start(about: Record<string, string>): Promise<void>;
	/** Ends the session and the service: nobody can ask any more. */
	stop(): Promise<void>;
	/** Called for each request of an agent; the last function given counts. */
	onRequest(ask: () => void): void;
	/** Lets the agent who asks see the screen. */
	allow(): Promise<void>;
	/** Turns the agent away, or stops showing him the screen. */
	end(): Promise<void>;
	state(): SharingState;
	/** Hears of each change until the returned function is called. */
	listen(listener: () => void): () => void;
}
