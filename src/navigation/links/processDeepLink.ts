import { Analytics, APP_OPENED_FROM_DEEP_LINK } from "@/utils/analytics";
import { setApplicationOpenReason } from "@/utils/logging";
import { ASSISTANT_PATH, DEEP_LINK_PREFIX, type DeepLink, navigateToDeepLink } from "../routes";
import { getRouteAndParams } from "./parseLink";

interface Answers extends Omit<DeepLink, "route" | "params"> {
	/** For the path "ai". */
	openAssistant?: () => void;
}

/** Opens what one of the app's own addresses names, and tells the statistics that it brought somebody. */
export function processDeepLink(link: string, { openAssistant, ...answers }: Answers): void {
	if (!link.startsWith(DEEP_LINK_PREFIX)) return;
	const { route, params } = getRouteAndParams(link);
	if (route === ASSISTANT_PATH) return openAssistant?.();
	navigateToDeepLink({ route, params, ...answers });
	Analytics.trackEvent(APP_OPENED_FROM_DEEP_LINK);
	// The query may hold the token that confirms an e-mail address.
	setApplicationOpenReason(`deeplink to '${DEEP_LINK_PREFIX}${route}'`);
}
