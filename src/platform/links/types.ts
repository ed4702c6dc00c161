/** Addresses that other apps of the phone answer to. */
export interface Links {
	canOpenURL(url: string): Promise<boolean>;
	openURL(url: string): Promise<unknown>;
}
