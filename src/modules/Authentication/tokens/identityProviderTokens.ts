import { settings } from "@/platform/settings";

/** Whether the identity provider's own tokens are used for the whole session and renewed there. */
export const usesIdentityProviderTokens = (): boolean =>
	settings.AUTH0_ENABLED === "true" && settings.AUTH0_TOKENS_ENABLED === "true";
