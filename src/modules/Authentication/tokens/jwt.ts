import { jwtDecode } from "jwt-decode";

/** Both are texts. Types of their own keep one from being passed for the other. */
export type AccessToken = string & { readonly token: "access" };
export type RefreshToken = string & { readonly token: "refresh" };

export interface TokenPayload {
	exp?: number;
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

/** Whether the identity provider issued the token; the service's own name the account or the user. */
export function checkIfTokenIsAuth0(token: string): boolean {
	const payload = deconstructJwt(token);
	return !payload || !("account_id" in payload || "user_id" in payload);
}

/** Whether one of the service's own tokens is good for a while. */
export const legacyTokenStillValid = (token: string): boolean =>
	Number(deconstructJwt(token)?.exp) - TOKEN_EXPIRY_BUFFER_SECONDS > Math.floor(Date.now() / 1000);
