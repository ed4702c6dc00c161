import { recordError, setSessionAuthMethod } from "@/utils/logging";
import { ACCESS_TOKEN_KEY, checkIfTokenIsAuth0, getFromKeychain } from "../tokens";

/** Adds the issuer of the user's token to all following reports. */
export function markSessionAuthMethodUsingAccessToken(token: string | false | undefined): void {
	if (token) setSessionAuthMethod(checkIfTokenIsAuth0(token) ? "auth0" : "brisko");
}

/** Called at the start. A token that can't be decoded is ignored. */
export const markSessionAuthMethod = (): Promise<void> =>
	getFromKeychain(ACCESS_TOKEN_KEY).then(markSessionAuthMethodUsingAccessToken).catch(recordError);
