export interface Nfc {
	/** The phone can read cards by radio, and somebody has switched that on. */
	isEnabled(): Promise<boolean>;
	/** The page of the phone's settings where it is switched on. */
	openSettings(): Promise<void>;
}
