/** Every event of the native module comes wrapped like this. */
export interface NativeEvent {
	detail: { action: string; extra: string };
}

export interface NativeEvents {
	/** A link that the store kept while the app was being installed; `extra` is the JSON of its values. */
	deepLinkValues: NativeEvent;
	/** News for the app itself, such as "setAmplitudeSessionId". */
	[NATIVE_APP_EVENT_NAME]: NativeEvent;
}

export const NATIVE_APP_EVENT_NAME = "nativeAppEvent";

/** The app's own native module. Nobody hears an event that comes while he isn't listening. */
export interface BriskoNative {
	/** Android takes its start picture away. Called once, when it is known who is signed in. */
	startApp(): void;
	/** From now on deferred links may be delivered. */
	setOneLinkListenerReady(): void;
	listen<Name extends keyof NativeEvents>(
		name: Name,
		listener: (event: NativeEvents[Name]) => void,
	): () => void;
}
