import { settings } from "@/platform/settings";

/** Whether the identity provider's own tokens serve for the whole session, and it renews them. */
export const usesIdentityProviderTokens = (): boolean =>
	settings.AUTH0_ENABLED === "true" && settings.AUTH0_TOKENS_ENABLED === "true";
