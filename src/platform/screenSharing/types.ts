/** "requested": a support agent has asked to see the screen and waits for an answer. */
export type SharingState = "none" | "requested" | "active";

/** The service through which a support agent can view the screen and help the user. */
export interface ScreenSharing {
	/** Whether the build has a key for the service. */
	isAvailable(): boolean;
	/** Lets agents ask to see the screen. `userDetails` tells them who the user is. */
	start(userDetails: Record<string, string>): Promise<void>;
	/** Ends the session and the service: agents can't ask any more. */
	stop(): Promise<void>;
	/** Sets the function that is called for each agent's request. */
	onRequest(handleRequest: () => void): void;
	/** Accepts the agent's request. */
	allow(): Promise<void>;
	/** Declines the request, or ends the running session. */
	end(): Promise<void>;
	state(): SharingState;
	/** Calls the listener at each change, until the returned function is called. */
	listen(listener: () => void): () => void;
}
