import { jwtDecode } from "jwt-decode";

export interface TokenPayload {
	exp?: number;
	account_id?: unknown;
	user_id?: unknown;
	sub?: unknown;
}

/** What a token says, or nothing when it has another form; raises when it can't be decoded. */
export function deconstructJwt(token: string): TokenPayload | undefined {
	return token.split(".").length === 3 ? jwtDecode<TokenPayload>(token) : undefined;
}

/** Whether the identity provider issued the token; the service's own name the account or the user. */
export function checkIfTokenIsAuth0(token: string): boolean {
	const payload = deconstructJwt(token);
	return !payload || !("account_id" in payload || "user_id" in payload);
}
