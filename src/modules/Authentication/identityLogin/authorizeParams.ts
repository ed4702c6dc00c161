import type { AuthorizeParameters } from "@/platform/identity";
import { getSardineSessionKey } from "@/utils/deviceRisk";

/** Under this name the identity provider knows the service, and puts its own claims about people. */
const WEB_ORIGIN = "https://brisko.example";
const AUDIENCE = `${WEB_ORIGIN}/graphql`;
export const CONNECTION_CLAIM = `${WEB_ORIGIN}/connection`;
export const EMAIL_CLAIM = `${WEB_ORIGIN}/email`;

/** How the provider says that the person closed its page. */
export const USER_CANCELLED_MESSAGES: readonly string[] = [
	"User cancelled the Auth",
	"The user cancelled the Web Auth operation.",
];

/** The provider's page always asks for credentials; a message code of the service says why it opens again. */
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
