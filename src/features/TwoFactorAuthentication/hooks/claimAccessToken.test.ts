import {
	type AccessToken,
	clearTokens,
	getAccessToken,
	type RefreshToken,
	setAuthenticationTokens,
} from "@/modules/Authentication/tokens";
import { claimAccessToken } from "./claimAccessToken";

const IN_AN_HOUR = Math.floor(Date.now() / 1000) + 3600;
const tokenOf = (user_id: string) =>
	`head.${btoa(JSON.stringify({ user_id, exp: IN_AN_HOUR }))}.signature` as AccessToken;
const signIn = (person: string) =>
	setAuthenticationTokens(`refresh ${person}` as RefreshToken, tokenOf(person));

test.each([
	{ next: "nobody", token: undefined },
	{ next: "ben", token: tokenOf("ben") },
])("a claim granted after the sign-out changes nothing for $next", async (after) => {
	await signIn("maya");
	let grant: (() => void) | undefined;
	const text = async () => JSON.stringify({ access_token: tokenOf("maya") });
	globalThis.fetch = () =>
		new Promise((resolve) => {
			grant = () => resolve({ ok: true, status: 200, text } as Response);
		});
	const claim = claimAccessToken({ path: "/tokens/verify", offlineError: "" });
	await new Promise((resolve) => setTimeout(resolve));

	await clearTokens();
	if (after.token) await signIn(after.next);
	grant?.();
	await expect(claim).rejects.toHaveProperty("errorType");
	expect(await getAccessToken()).toBe(after.token);
});
