/** Reports that an advertisement led to a sign-up, without saying whose. */
export interface Conversions {
	/** The address is compared on the phone itself. Only call this if the user allows tracking. */
	reportSignUp(email: string): Promise<void>;
}
