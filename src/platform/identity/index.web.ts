import { settings } from "@/platform/settings";
import { browserStore } from "../browserStore";
import { outside } from "../outside";
import { askInPage, type Login } from "./page";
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
const kept = browserStore("brisko identity:");

async function issue({ login, password, connection = "Users" }: Login) {
	const answer = await fetch(`${settings.HTTP_ENDPOINT}/api/identity/authorize`, {
		method: "POST",
		headers: { "Content-Type": "application/json" },
		body: JSON.stringify({ login, password, connection }),
	});
	return answer.ok ? ((await answer.json()) as IdentityCredentials) : undefined;
}

export const identity: Identity = {
	async authorize({ connection, additionalParameters }) {
		const message = additionalParameters["ext-msg"];
		const hint = additionalParameters.login_hint;
		outside.report("identity provider's page opened", { connection, message, hint });
		const answer = await outside.ask("who signs in at the identity provider?", "ask");
		if (typeof answer === "string" && answer !== "ask") return { error: answer };
		try {
			const credentials =
				answer === "ask"
					? await askInPage({ message, hint, onlyPassword: connection === "Users" }, issue)
					: await issue(answer as Login);
			if (!credentials) return { error: CANCELLED };
			kept.write("credentials", JSON.stringify(credentials));
			return { credentials };
		} catch (error) {
			return { error: String(error) };
		}
	},
	async credentials() {
		const text = kept.read("credentials");
		if (!text) return undefined;
		if (!(await outside.ask("does the identity provider renew the sign-in?", true)))
			throw new Error("CAUSE: Unknown or invalid refresh token");
		return JSON.parse(text);
	},
	async clear() {
		kept.remove("credentials");
	},
};

export type { AuthorizeParameters } from "./types";
