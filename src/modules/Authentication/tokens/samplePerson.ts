interface Tokens {
	accessToken: string;
	refreshToken: string;
}

/** Phones have no sample people. */
export const samplePersonsTokens = async (): Promise<Tokens | undefined> => undefined;
