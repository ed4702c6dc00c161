import { settings } from "@/platform/settings";
import { browserStore } from "../browserStore";
import { outside } from "../outside";
import type { Login } from "./signInPage";
import type { Identity, IdentityCredentials } from "./types";

declare module "../outside" {
	interface Questions {
		/** "ask" shows a page to the user; any other text is the provider's error. */
		"who signs in at the identity provider?": Login | string;
		"does the identity provider renew the sign-in?": boolean;
	}
	interface Reports {
		"identity provider's page opened": { connection?: string; message?: string; hint?: string };
	}
}

const CANCELLED = "User cancelled the Auth";
const store = browserStore("brisko identity:");

async function requestCredentials({ login, password, connection = "Users" }: Login) {
	const response = await fetch(`${settings.HTTP_ENDPOINT}/api/identity/authorize`, {
		method: "POST",
		headers: { "Content-Type": "application/json" },
		body: JSON.stringify({ login, password, connection }),
	});
	return response.ok ? ((await response.json()) as IdentityCredentials) : undefined;
}

export const identity: Identity = {
	async authorize({ connection, additionalParameters }) {
		const message = additionalParameters["ext-msg"];
		const hint = additionalParameters.login_hint;
		outside.report("identity provider's page opened", { connection, message, hint });
		const simulatedLogin = await outside.ask("who signs in at the identity provider?", "ask");
		const isError = typeof simulatedLogin === "string" && simulatedLogin !== "ask";
		if (isError) return { error: simulatedLogin };
		try {
			// Only loaded when somebody signs in, since this file belongs to the app's first script.
			const { showSignInPage } = await import("./signInPage");
			const page = { message, hint, onlyPassword: connection === "Users" };
			const credentials =
				typeof simulatedLogin === "string"
					? await showSignInPage(page, requestCredentials)
					: await requestCredentials(simulatedLogin);
			if (!credentials) return { error: CANCELLED };
			store.write("credentials", JSON.stringify(credentials));
			return { credentials };
		} catch (error) {
			return { error: String(error) };
		}
	},
	async credentials() {
		const text = store.read("credentials");
		if (!text) return undefined;
		const isRenewed = await outside.ask("does the identity provider renew the sign-in?", true);
		if (!isRenewed) throw new Error("CAUSE: Unknown or invalid refresh token");
		return JSON.parse(text);
	},
	async clear() {
		store.remove("credentials");
	},
};

export type { AuthorizeParameters } from "./types";
