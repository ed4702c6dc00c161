/** Tells an advertiser, without telling him who, that his advertisement led to something. */
export interface Conversions {
	/** Compared on the phone itself. Only for people who let the app track them. */
	signedUp(email: string): Promise<void>;
}
