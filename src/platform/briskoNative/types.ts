/** Every event of the native module comes wrapped like this. */
export interface NativeEvent {
	detail: { action: string; extra: string };
}

interface NativeEvents {
	/** A link that the store kept while the app was being installed; `extra` is the JSON of its values. */
	deepLinkValues: NativeEvent;
	/** News for the app itself, such as "setAmplitudeSessionId". */
	[NATIVE_APP_EVENT_NAME]: NativeEvent;
}

export const NATIVE_APP_EVENT_NAME = "nativeAppEvent";

interface DeviceInfoForToken {
	/** "iOS" or "Android". */
	deviceString: string;
	version: string;
	versionCode: string;
}

interface DeviceInfo extends DeviceInfoForToken {
	/** Of this installation. */
	UUID: string;
	model: string;
	/** The phone as people at our support want to know it: "Google Pixel 9 (Android 16)". */
	manufacturer: string;
	device: string;
	OS: string;
	OS_VERSION: string;
	/** Of the service that counts installations; absent when it gives none. */
	appsFlyerId?: string;
	advertisingId?: string;
}

/** The app's own native module. Nobody hears an event that comes while he isn't listening. */
export interface BriskoNative {
	/** Android takes its start picture away. Called once, when it is known who is signed in. */
	startApp(): void;
	getDeviceInfoForTokenAsync(): Promise<DeviceInfoForToken>;
	getDeviceInfoAsync(): Promise<DeviceInfo>;
	/** Tells the native side who is signed in, as JSON. */
	session(description: string): void;
	logout(): void;
	/** The phone's advertising identifier; an empty text when tracking isn't allowed. */
	getIDFA(): Promise<string>;
	/** The system's own pages on taking cards with the phone; ends when they are closed. */
	presentProximityReaderDiscovery(): Promise<void>;
	/** A card's PIN as only the card processor can read it. Fails where that can't be done. */
	encryptStripeCardPin(pin: string): Promise<string>;
	/** From now on deferred links may be delivered. */
	setOneLinkListenerReady(): void;
	listen<Name extends keyof NativeEvents>(
		name: Name,
		listener: (event: NativeEvents[Name]) => void,
	): () => void;
}
