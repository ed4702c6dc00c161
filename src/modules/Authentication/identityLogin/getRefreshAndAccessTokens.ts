import type { identity } from "@/platform/identity";
import { getSardineSessionKey } from "@/utils/deviceRisk";
import { recordErrorLog } from "@/utils/logging";
import { getAppDeviceInfo } from "../hooks/getAppDeviceInfo";
import { authenticatedPostRequestWithToken } from "../requests";
import {
	type AccessToken,
	deconstructJwt,
	type RefreshToken,
	usesIdentityProviderTokens,
} from "../tokens";
import { CONNECTION_CLAIM, EMAIL_CLAIM } from "./authorizeParams";
import { handleExchangeTokenErrors } from "./postLoginError";

type AuthorizeResult = Awaited<ReturnType<typeof identity.authorize>>;
type Credentials = Extract<AuthorizeResult, { credentials: unknown }>["credentials"];

interface Tokens {
	refreshToken: RefreshToken;
	accessToken: AccessToken;
	source: string;
}

/** Empty at first. The service may then require another sign-in on the provider's page. */
export interface AuthorizeOptions {
	authToken?: string;
	messageCode: string;
	loginHint: string;
}

const LOGIN_SOURCES: Record<string, string> = {
	apple: "apple",
	"google-oauth2": "google",
	"quickbooks-online": "intuit",
	Users: "brisko",
};

function getLoginTrackingSource(accessToken: string): string {
	const connection = deconstructJwt(accessToken)?.[CONNECTION_CLAIM];
	return LOGIN_SOURCES[String(connection)] ?? "unknown";
}

/** The claims of the provider's token; undefined if it can't be decoded. */
export function deconstructAuth0IDToken(idToken: string) {
	try {
		return deconstructJwt(idToken);
	} catch (reason) {
		recordErrorLog("Failed to decode JWT token", { reason });
		return undefined;
	}
}

function emailOf(idToken: string): string {
	const claims = deconstructAuth0IDToken(idToken);
	return String(claims?.email ?? claims?.[EMAIL_CLAIM] ?? "");
}

/** The service's tokens, or what the user has to do on the provider's page first. */
interface ExchangeResult {
	refresh_token: RefreshToken;
	access_token: AccessToken;
	message_code?: string;
	auth_token?: string;
}

async function exchangeToken(
	providerToken: string,
	authToken: string | undefined,
): Promise<ExchangeResult> {
	const params = {
		sardine_session_key: getSardineSessionKey(),
		auth_token: authToken,
		...(await getAppDeviceInfo()),
	};
	const { data, errors } = await authenticatedPostRequestWithToken<
		ExchangeResult & Record<string, unknown>
	>("/tokens/exchange", params, providerToken);
	if (errors) throw new Error(handleExchangeTokenErrors(errors.status));
	return data;
}

/**
 * Exchanges the provider's credentials for the service's tokens. `authorize` opens the provider's page, and again as
 * long as the service requires another sign-in there.
 */
export async function getRefreshAndAccessTokens(
	authorize: (options: AuthorizeOptions) => Promise<Credentials>,
): Promise<Tokens> {
	let options: AuthorizeOptions = { messageCode: "", loginHint: "" };
	for (;;) {
		const { accessToken, refreshToken = "", idToken } = await authorize(options);
		const source = getLoginTrackingSource(accessToken);
		if (usesIdentityProviderTokens())
			return {
				refreshToken: refreshToken as RefreshToken,
				accessToken: accessToken as AccessToken,
				source,
			};
		const exchange = await exchangeToken(accessToken, options.authToken);
		if (!exchange.message_code)
			return { refreshToken: exchange.refresh_token, accessToken: exchange.access_token, source };
		options = {
			authToken: exchange.auth_token,
			messageCode: exchange.message_code,
			loginHint: exchange.auth_token ? emailOf(idToken) : "",
		};
	}
}
