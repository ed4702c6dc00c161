import { Platform } from "react-native";
import Auth0, {
	type AuthError,
	CredentialsManagerErrorCodes,
	WebAuthErrorCodes,
} from "react-native-auth0";
import { settings } from "../settings";
import type { Identity } from "./types";

let client: Auth0 | undefined;
/** Created on first use: the constructor throws in builds without a domain. */
function auth0(): Auth0 {
	client ??= new Auth0({
		domain: settings.AUTH0_DOMAIN,
		clientId: settings.AUTH0_CLIENT_ID,
		// Tokens bound to this device (DPoP) can't be sent as "Bearer".
		useDPoP: false,
	});
	return client;
}

const errorMessages: Record<string, string> = {
	[WebAuthErrorCodes.USER_CANCELLED]: "User cancelled the Auth",
	[WebAuthErrorCodes.BROWSER_NOT_AVAILABLE]: "No Browser",
};

export const identity: Identity = {
	async authorize(parameters) {
		try {
			const credentials = await auth0().webAuth.authorize(parameters);
			await auth0().credentialsManager.saveCredentials(credentials);
			return { credentials };
		} catch (error) {
			const { type = "", message } = error as AuthError & { type?: string };
			return { error: errorMessages[type] ?? message };
		}
	},
	async credentials() {
		if (!settings.AUTH0_DOMAIN) return undefined;
		try {
			return await auth0().credentialsManager.getCredentials();
		} catch (error) {
			// On Android network failures have a code of their own, so this one means a refusal.
			const { type } = error as { type?: string };
			if (type === CredentialsManagerErrorCodes.NO_CREDENTIALS) return undefined;
			const isRefused =
				Platform.OS === "android" && type === CredentialsManagerErrorCodes.RENEW_FAILED;
			throw isRefused ? new Error("CAUSE: Unknown or invalid refresh token") : error;
		}
	},
	async clear() {
		if (settings.AUTH0_DOMAIN) await auth0().credentialsManager.clearCredentials();
	},
};

export type { AuthorizeParameters } from "./types";
