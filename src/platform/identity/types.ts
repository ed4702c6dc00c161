export interface AuthorizeParameters {
	audience: string;
	scope: string;
	/** One way to sign in; without it the page offers all. */
	connection?: string;
	additionalParameters: Record<string, string>;
}

export interface IdentityCredentials {
	accessToken: string;
	refreshToken?: string;
	idToken: string;
}

/** The identity provider, whose own page asks for name and password. */
export interface Identity {
	/** Opens the page. It never rejects: what went wrong comes as a text, "User cancelled the Auth" too. */
	authorize(
		parameters: AuthorizeParameters,
	): Promise<{ credentials: IdentityCredentials } | { error: string }>;
	/**
	 * What the provider keeps of the last sign-in, renewed if need be; nothing without one. When a renewal
	 * was refused for good, the error's message holds "CAUSE: Unknown or invalid refresh token".
	 */
	credentials(): Promise<Pick<IdentityCredentials, "accessToken" | "idToken"> | undefined>;
	/** Forgets the last sign-in. */
	clear(): Promise<void>;
}
