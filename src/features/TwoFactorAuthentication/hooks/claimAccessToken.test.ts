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
const signIn = (userId: string) =>
	setAuthenticationTokens(`refresh ${userId}` as RefreshToken, tokenOf(userId));

test.each([
	{ next: "nobody", token: undefined },
	{ next: "ben", token: tokenOf("ben") },
])("a claim granted after the sign-out changes nothing for $next", async (afterSignOut) => {
	await signIn("maya");
	let grantClaim: (() => void) | undefined;
	const text = async () => JSON.stringify({ access_token: tokenOf("maya") });
	globalThis.fetch = () =>
		new Promise((resolve) => {
			grantClaim = () => resolve({ ok: true, status: 200, text } as Response);
		});
	const claim = claimAccessToken({ path: "/tokens/verify", offlineError: "" });
	await new Promise((resolve) => setTimeout(resolve));

	await clearTokens();
	if (afterSignOut.token) await signIn(afterSignOut.next);
	grantClaim?.();
	await expect(claim).rejects.toHaveProperty("errorType");
	expect(await getAccessToken()).toBe(afterSignOut.token);
});
