import { secrets } from "@/platform/secrets";
import { samplePersonsTokens } from "./samplePerson";

const ACCESS_TOKEN_KEY = "@accessToken";
const REFRESH_TOKEN_KEY = "@refreshToken";

/** The token to send, or nothing when none can be had. Never rejects; callers share one pending read. */
export function getAccessToken(): Promise<string | undefined> {
	pending ??= read().finally(() => {
		pending = undefined;
	});
	return pending;
}
let pending: Promise<string | undefined> | undefined;

async function read(): Promise<string | undefined> {
	try {
		const stored = await secrets.read(ACCESS_TOKEN_KEY);
		if (stored && expiresAt(stored) > Date.now() + 600_000) return stored;
		const fresh = await samplePersonsTokens();
		if (fresh) await setAuthenticationTokens(fresh.refreshToken, fresh.accessToken);
		return fresh?.accessToken;
	} catch {
		return undefined;
	}
}

function expiresAt(token: string): number {
	const payload = token.split(".")[1] ?? "";
	const { exp = 0 } = JSON.parse(atob(payload.replace(/-/g, "+").replace(/_/g, "/")));
	return exp * 1000;
}

export const getRefreshToken = () => secrets.read(REFRESH_TOKEN_KEY);

export async function setAuthenticationTokens(refreshToken: string, accessToken: string) {
	await Promise.all([
		secrets.write(ACCESS_TOKEN_KEY, accessToken),
		secrets.write(REFRESH_TOKEN_KEY, refreshToken),
	]);
}

export async function clearTokens() {
	await Promise.all([secrets.remove(ACCESS_TOKEN_KEY), secrets.remove(REFRESH_TOKEN_KEY)]);
}

/** After the service has refused a token that looked good: the next `getAccessToken` renews it. */
export async function forgetAccessToken(refused: string) {
	if ((await secrets.read(ACCESS_TOKEN_KEY)) === refused) await secrets.remove(ACCESS_TOKEN_KEY);
}
