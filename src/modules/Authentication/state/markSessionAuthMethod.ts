import { recordError, setSessionAuthMethod } from "@/utils/logging";
import { ACCESS_TOKEN_KEY, checkIfTokenIsAuth0, getFromKeychain } from "../tokens";

/** Reports say from now on who issued the person's token. */
export function markSessionAuthMethodUsingAccessToken(token: string | false | undefined): void {
	if (token) setSessionAuthMethod(checkIfTokenIsAuth0(token) ? "auth0" : "brisko");
}

/** At the start; a token that can't be decoded says nothing. */
export const markSessionAuthMethod = (): Promise<void> =>
	getFromKeychain(ACCESS_TOKEN_KEY).then(markSessionAuthMethodUsingAccessToken).catch(recordError);
