export interface Nfc {
	/** Whether the phone has NFC and it is switched on. */
	isEnabled(): Promise<boolean>;
	/** Opens the phone's settings for NFC. */
	openSettings(): Promise<void>;
}
