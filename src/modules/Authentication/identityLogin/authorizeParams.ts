import type { AuthorizeParameters } from "@/platform/identity";
import { settings } from "@/platform/settings";
import { getSardineSessionKey } from "@/utils/deviceRisk";

/** The service's name at the identity provider. Its own claims in tokens begin with the same host. */
const AUDIENCE = settings.AUTH0_AUDIENCE || "https://brisko.example/graphql";
const WEB_ORIGIN = AUDIENCE.replace(/\/graphql$/, "");
export const CONNECTION_CLAIM = `${WEB_ORIGIN}/connection`;
export const EMAIL_CLAIM = `${WEB_ORIGIN}/email`;

/** The provider's messages when the user has closed its page. */
export const USER_CANCELLED_MESSAGES: readonly string[] = [
	"User cancelled the Auth",
	"The user cancelled the Web Auth operation.",
];

/** The provider's page always asks for credentials. The service's message code explains why it opens again. */
export const getAuthorizeParams = (
	isUsersConnection: boolean,
	messageCode: string,
	loginHint: string,
): AuthorizeParameters => ({
	audience: AUDIENCE,
	scope: "openid profile email offline_access",
	...(isUsersConnection && { connection: "Users" }),
	additionalParameters: {
		prompt: "login",
		"ext-sardine_key": getSardineSessionKey(),
		...(messageCode && { "ext-msg": messageCode, login_hint: loginHint }),
	},
});
