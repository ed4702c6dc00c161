import { identity } from "@/platform/identity";
import { AuthEventReason, emitForcedLogoutEvent } from "@/utils/authEvents";
import { recordError, recordErrorLog } from "@/utils/logging";
import { isNetworkFailure } from "@/utils/network";
import { logFlowIf, profileFlow, startProfilingFlow } from "@/utils/profiling";
import { fetchAccessToken, RefusedRefresh } from "./fetchAccessToken";
import { usesIdentityProviderTokens } from "./identityProviderTokens";
import {
	type AccessToken,
	checkIfTokenIsAuth0,
	legacyTokenStillValid,
	lifeOf,
	ownerOf,
	type RefreshToken,
} from "./jwt";
import {
	ACCESS_TOKEN_KEY,
	clearFromKeychain,
	getFromKeychain,
	REFRESH_TOKEN_KEY,
	resetAllCredentialsInKeychain,
	saveToKeychain,
	writeAllToKeychain,
} from "./keychain";

/**
 * One sign-in, with all that is under way for it. Signing in and out replace the whole record, so what
 * an earlier one still waits for (a renewed token, a refusal) finds itself outdated and changes nothing:
 * nobody gets a colleague's token, and nobody is signed out for one.
 */
interface SignIn {
	accessToken?: AccessToken;
	refreshToken?: RefreshToken;
	/** The last one that came in this run of the app. The phone's clock, which may be hours off, has no say in it. */
	fresh?: { token: AccessToken; cameAt: number };
	/** The service refused it, however good it looks. */
	refused?: string;
	/** Everybody who asks for a token meanwhile waits for the same one. */
	resolving?: Promise<AccessToken | undefined>;
}
let current: SignIn = {};

const cameNow = (token: AccessToken): SignIn["fresh"] => ({ token, cameAt: performance.now() });

/** The token to send, or nothing when none can be had. Never rejects. */
export function getAccessToken(): Promise<AccessToken | undefined> {
	const signIn = current;
	signIn.resolving ??= resolveAccessToken(signIn)
		.catch(() => undefined)
		.then((token) => (signIn === current ? token : undefined))
		.finally(() => {
			signIn.resolving = undefined;
		});
	return signIn.resolving;
}

async function readAccessToken(): Promise<AccessToken | undefined> {
	return ((await getFromKeychain(ACCESS_TOKEN_KEY)) || undefined) as AccessToken | undefined;
}

type Kind = "good" | "used up" | "identity provider's";

function kindOf(token: AccessToken, { fresh, refused }: SignIn): Kind {
	if (token === refused) return "used up";
	try {
		if (!checkIfTokenIsAuth0(token)) {
			const isGood =
				token === fresh?.token
					? performance.now() - fresh.cameAt < lifeOf(token) * 1000
					: legacyTokenStillValid(token);
			return isGood ? "good" : "used up";
		}
		return usesIdentityProviderTokens() ? "identity provider's" : "used up";
	} catch {
		// It can't be decoded. The refresh token brings a sound one.
		return "used up";
	}
}

async function resolveAccessToken(signIn: SignIn): Promise<AccessToken | undefined> {
	const held = signIn.accessToken ?? (await readAccessToken());
	if (held) {
		signIn.accessToken = held;
		const kind = kindOf(held, signIn);
		if (kind === "good") return held;
		if (kind === "identity provider's") return identityProviderToken(signIn);
	}
	signIn.accessToken = undefined;
	// Another tab may have renewed it.
	const stored = await readAccessToken();
	if (stored && stored !== held && kindOf(stored, signIn) === "good") {
		signIn.accessToken = stored;
		return stored;
	}
	const refreshToken = await refreshTokenOf(signIn);
	return refreshToken && refreshAccessToken(signIn, refreshToken);
}

function hold(signIn: SignIn, token: AccessToken): void {
	if (signIn !== current || signIn.accessToken === token) return;
	signIn.accessToken = token;
	saveToKeychain(ACCESS_TOKEN_KEY, token).catch(() => undefined);
}

async function identityProviderToken(signIn: SignIn): Promise<AccessToken | undefined> {
	try {
		const credentials = await identity.credentials();
		if (!credentials) throw new Error("No credentials");
		const accessToken = credentials.accessToken as AccessToken;
		hold(signIn, accessToken);
		return accessToken;
	} catch (error) {
		const text = String(error);
		if (!isNetworkFailure(error)) recordErrorLog(`Failed to fetch Auth0 access token. ${text}`);
		if (signIn === current && text.includes("CAUSE: Unknown or invalid refresh token"))
			emitForcedLogoutEvent(AuthEventReason.INVALID_AUTH0_REFRESH_TOKEN);
		return undefined;
	}
}

/** `getAccessToken` runs one at a time. */
async function refreshAccessToken(
	signIn: SignIn,
	refreshToken: RefreshToken,
): Promise<AccessToken | undefined> {
	const isAuth0 = usesIdentityProviderTokens();
	const flow = isAuth0 ? "REFRESH_AUTH0_ACCESS_TOKEN" : "REFRESH_ACCESS_TOKEN";
	startProfilingFlow(flow);
	try {
		// Who came with a password, by an invitation for instance, is unknown to the provider.
		const credentials = isAuth0 ? await identity.credentials() : undefined;
		const renewed = (credentials?.accessToken ??
			(await fetchAccessToken(refreshToken))) as AccessToken;
		// A second factor may have brought a better one meanwhile.
		if (signIn.accessToken) return signIn.accessToken;
		if (!credentials) {
			signIn.fresh = cameNow(renewed);
			if (kindOf(renewed, signIn) !== "good")
				throw new Error("Freshly fetched access is not valid");
		}
		hold(signIn, renewed);
		return signIn.accessToken;
	} catch (error) {
		const kind = isAuth0 ? "Auth0 access token" : "access token";
		if (!isNetworkFailure(error)) recordErrorLog(`Failed to fetch ${kind}. Error: ${error}`);
		if (error instanceof RefusedRefresh) await signOutIfCurrent(signIn, refreshToken);
		return undefined;
	} finally {
		profileFlow(flow, "refreshed access token");
		logFlowIf(true, flow);
	}
}

async function signOutIfCurrent(signIn: SignIn, refused: RefreshToken): Promise<void> {
	// Another tab may have signed in anew.
	const stored = await getFromKeychain(REFRESH_TOKEN_KEY);
	if (signIn === current && (!stored || stored === refused))
		emitForcedLogoutEvent(AuthEventReason.INVALID_ACCESS_TOKEN);
}

async function refreshTokenOf(signIn: SignIn): Promise<RefreshToken | undefined> {
	// Nobody looks at the store for each request; reads at the same time share one.
	signIn.refreshToken ??= ((await getFromKeychain(REFRESH_TOKEN_KEY)) || undefined) as
		| RefreshToken
		| undefined;
	return signIn === current ? signIn.refreshToken : undefined;
}

export const getRefreshToken = (): Promise<RefreshToken | undefined> => refreshTokenOf(current);

/**
 * Both tokens of a sign-in, stored at once, without the pause that other writes make. Whoever is signed in stays so, should
 * the app end as well, until the returned function is called.
 */
export async function storeAuthenticationTokens(
	refreshToken: RefreshToken,
	accessToken: AccessToken,
): Promise<() => void> {
	const next: SignIn = { refreshToken, accessToken, fresh: cameNow(accessToken) };
	const takeOver = await writeAllToKeychain({
		[REFRESH_TOKEN_KEY]: refreshToken,
		[ACCESS_TOKEN_KEY]: accessToken,
	});
	return () => {
		takeOver();
		current = next;
	};
}

export async function setAuthenticationTokens(
	refreshToken: RefreshToken,
	accessToken: AccessToken,
): Promise<void> {
	const takeOver = await storeAuthenticationTokens(refreshToken, accessToken);
	takeOver();
}

/** A second factor gives a better token for the same sign-in. */
export async function setAccessToken(accessToken: AccessToken): Promise<void> {
	const signIn = current;
	if (signIn.accessToken && (await readAccessToken()) === accessToken) return;
	if (signIn !== current) return;
	signIn.accessToken = accessToken;
	signIn.fresh = cameNow(accessToken);
	await saveToKeychain(ACCESS_TOKEN_KEY, accessToken);
}

/** Replaces the sign-in, if the token is another one than the present. */
export async function setRefreshToken(refreshToken: RefreshToken): Promise<void> {
	if (current.refreshToken && (await getFromKeychain(REFRESH_TOKEN_KEY)) === refreshToken) return;
	current = { refreshToken };
	await clearFromKeychain(ACCESS_TOKEN_KEY);
	await saveToKeychain(REFRESH_TOKEN_KEY, refreshToken);
}

/** Nobody is signed in any more, and the phone's store is empty. */
export async function clearTokens(): Promise<void> {
	const signedOut: SignIn = {};
	current = signedOut;
	await clearFromKeychain(ACCESS_TOKEN_KEY);
	await clearFromKeychain(REFRESH_TOKEN_KEY);
	await resetAllCredentialsInKeychain();
	// Whoever asked for a token meanwhile may have read the one that was about to go.
	if (current === signedOut) current = {};
}

/** After the service has refused a token that looked good: the next `getAccessToken` renews it. */
export async function forgetAccessToken(refused: string): Promise<void> {
	// The phone's store may still hand it out until it is gone from there.
	current.refused = refused;
	if (current.accessToken === refused) current.accessToken = undefined;
	if ((await getFromKeychain(ACCESS_TOKEN_KEY)) === refused)
		await clearFromKeychain(ACCESS_TOKEN_KEY);
}

/**
 * A new token in place of one that the service refused, for sending the same thing once more. All who were
 * refused share one renewal. Nothing when there is none, or when somebody else has signed in meanwhile.
 */
export async function renewAccessToken(refused: string): Promise<AccessToken | undefined> {
	await forgetAccessToken(refused).catch(recordError);
	const token = await getAccessToken();
	return token && ownerOf(token) === ownerOf(refused) ? token : undefined;
}
