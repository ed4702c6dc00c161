import { Analytics, APP_OPENED_FROM_DEEP_LINK } from "@/utils/analytics";
import { setApplicationOpenReason } from "@/utils/logging";
import { ASSISTANT_PATH, DEEP_LINK_PREFIX, type DeepLink, navigateToDeepLink } from "../routes";
import { getRouteAndParams } from "./parseLink";

interface Answers extends Omit<DeepLink, "route" | "params"> {
	/** For the path "ai". */
	openAssistant?: () => void;
}

/** Opens what one of the app's own addresses names. */
export function processDeepLink(link: string, { openAssistant, ...answers }: Answers): void {
	const { route, params } = getRouteAndParams(link);
	if (route === ASSISTANT_PATH) openAssistant?.();
	else navigateToDeepLink({ route, params, ...answers });
}

/** Tells the statistics that a link has brought somebody, wherever it leads. One to the assistant doesn't count. */
export function trackDeepLink(link: string): void {
	const { route } = getRouteAndParams(link);
	if (route === ASSISTANT_PATH) return;
	Analytics.trackEvent(APP_OPENED_FROM_DEEP_LINK);
	// The query may hold the token that confirms an e-mail address.
	setApplicationOpenReason(`deeplink to '${DEEP_LINK_PREFIX}${route}'`);
}
