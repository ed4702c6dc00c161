import { Analytics, APP_OPENED_FROM_DEEP_LINK } from "@/utils/analytics";
import { setApplicationOpenReason } from "@/utils/logging";
import { ASSISTANT_PATH, DEEP_LINK_PREFIX, type DeepLink, navigateToDeepLink } from "../routes";
import { getRouteAndParams } from "./parseLink";

interface LinkContext extends Omit<DeepLink, "route" | "params"> {
	/** Called for the path "ai". */
	openAssistant?: () => void;
}

/** Opens the screen of one of the app's own links. */
export function processDeepLink(link: string, { openAssistant, ...context }: LinkContext): void {
	const { route, params } = getRouteAndParams(link);
	if (route === ASSISTANT_PATH) openAssistant?.();
	else navigateToDeepLink({ route, params, ...context });
}

/** Records that a link has opened the app, except for links to the assistant. */
export function trackDeepLink(link: string): void {
	const { route } = getRouteAndParams(link);
	if (route === ASSISTANT_PATH) return;
	void Analytics.trackEvent(APP_OPENED_FROM_DEEP_LINK);
	// Leaves out the query, which may contain the token that confirms an e-mail address.
	setApplicationOpenReason(`deeplink to '${DEEP_LINK_PREFIX}${route}'`);
}
