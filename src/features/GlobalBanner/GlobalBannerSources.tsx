import { useGlobalMessagesBanner } from "./sources/useGlobalMessagesBanner";
import { useGlobalNetworkBanner } from "./sources/useGlobalNetworkBanner";
import { useOutOfBandMessage } from "./sources/useOutOfBandMessage";
import { useVerifyEmailBanner } from "./sources/useVerifyEmailBanner";

/** Draws nothing: whatever changes a banner draws only this again, and not the whole app. */
export function GlobalBannerSources() {
	useGlobalNetworkBanner();
	useVerifyEmailBanner();
	useGlobalMessagesBanner();
	useOutOfBandMessage();
	return null;
}
