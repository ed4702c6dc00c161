import { jwtDecode } from "jwt-decode";

/** Both are texts. Types of their own keep one from being passed for the other. */
export type AccessToken = string & { readonly token: "access" };
export type RefreshToken = string & { readonly token: "refresh" };

interface TokenPayload {
	exp?: number;
	iat?: number;
	account_id?: unknown;
	user_id?: unknown;
	[claim: string]: unknown;
}

/** Of the service's own tokens: they count as run out this long before they have. */
export const TOKEN_EXPIRY_BUFFER_SECONDS = 600;

/** What a token says, or nothing when it has another form; raises when it can't be decoded. */
export function deconstructJwt(token: string): TokenPayload | undefined {
	return token.split(".").length === 3 ? jwtDecode<TokenPayload>(token) : undefined;
}

/** Whom a token speaks for: the same person before and after a renewal. */
export function ownerOf(token: string): string {
	const { account_id, user_id, sub } = deconstructJwt(token) ?? {};
	return JSON.stringify([account_id, user_id, sub]);
}

/** Whether the identity provider issued the token; the service's own name the account or the user. */
export function checkIfTokenIsAuth0(token: string): boolean {
	const payload = deconstructJwt(token);
	return !payload || !("account_id" in payload || "user_id" in payload);
}

/**
 * How many seconds one of the service's own tokens serves from when it comes, whatever the phone's clock
 * says. One that doesn't tell its life serves until it is refused.
 */
export function lifeOf(token: string): number {
	const { exp, iat } = deconstructJwt(token) ?? {};
	const life = Number(exp) - Number(iat);
	return life > 0
		? Math.max(life - TOKEN_EXPIRY_BUFFER_SECONDS, life / 2)
		: Number.POSITIVE_INFINITY;
}

/** Whether one of the service's own tokens is good for a while, by the phone's clock. */
export const legacyTokenStillValid = (token: string): boolean =>
	Number(deconstructJwt(token)?.exp) - TOKEN_EXPIRY_BUFFER_SECONDS > Math.floor(Date.now() / 1000);
