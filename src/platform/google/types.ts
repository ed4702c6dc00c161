/** How the phone's own Google sign-in ended. */
type GoogleSignIn = { token: string } | { cancelled: true } | { error: string };

export interface Google {
	/** Whether the build has the client ids for Google. */
	isAvailable(): boolean;
	/** Shows the phone's list of accounts. Never rejects. */
	signIn(): Promise<GoogleSignIn>;
}
