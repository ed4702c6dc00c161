/** Every event of the native module comes wrapped like this. */
export interface NativeEvent {
	detail: { action: string; extra: string };
}

interface NativeEvents {
	/** A link that was opened before the app was installed; `extra` is the JSON of its values. */
	deepLinkValues: NativeEvent;
	/** An event for the app itself, such as "setAmplitudeSessionId". */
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
	/** Identifies this installation. */
	UUID: string;
	model: string;
	/** The phone as our support sees it: "Google Pixel 9 (Android 16)". */
	manufacturer: string;
	device: string;
	OS: string;
	OS_VERSION: string;
	/** From the attribution service, if it gives one. */
	appsFlyerId?: string;
	advertisingId?: string;
}

/** The interface of the app's native module. */
export interface BriskoNative {
	/** Called once, when it is known who is signed in. `device.hideSplash` removes the splash screen. */
	startApp(): void;
	getDeviceInfoForTokenAsync(): Promise<DeviceInfoForToken>;
	getDeviceInfoAsync(): Promise<DeviceInfo>;
	/** Tells the native side who is signed in, as JSON. */
	session(description: string): void;
	logout(): void;
	/** The phone's advertising identifier; an empty text when tracking isn't allowed. */
	getIDFA(): Promise<string>;
	/** Shows the system's pages about Tap to Pay; resolves when they are closed. */
	presentProximityReaderDiscovery(): Promise<void>;
	/** Encrypts a card's PIN for the card processor. Rejects if that isn't possible. */
	encryptStripeCardPin(pin: string): Promise<string>;
	/** Deferred links are held back until this call. */
	setOneLinkListenerReady(): void;
	listen<Name extends keyof NativeEvents>(
		name: Name,
		listener: (event: NativeEvents[Name]) => void,
	): () => void;
}
