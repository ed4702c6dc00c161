export interface AuthorizeParameters {
	audience: string;
	scope: string;
	/** A single way to sign in; without it the page offers all. */
	connection?: string;
	additionalParameters: Record<string, string>;
}

export interface IdentityCredentials {
	accessToken: string;
	refreshToken?: string;
	idToken: string;
}

/** The identity provider, whose own page asks for login and password. */
export interface Identity {
	/**
	 * Opens the provider's page. Never rejects: failures are returned as a text, including "User cancelled the
	 * Auth".
	 */
	authorize(
		parameters: AuthorizeParameters,
	): Promise<{ credentials: IdentityCredentials } | { error: string }>;
	/**
	 * The tokens of the last sign-in, renewed if necessary; undefined without one. If the provider refused the
	 * renewal for good, the error's message contains "CAUSE: Unknown or invalid refresh token".
	 */
	credentials(): Promise<Pick<IdentityCredentials, "accessToken" | "idToken"> | undefined>;
	/** Forgets the last sign-in. */
	clear(): Promise<void>;
}
