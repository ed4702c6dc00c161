import { useGlobalMessagesBanner } from "./sources/useGlobalMessagesBanner";
import { useGlobalNetworkBanner } from "./sources/useGlobalNetworkBanner";
import { useOutOfBandMessage } from "./sources/useOutOfBandMessage";
import { useVerifyEmailBanner } from "./sources/useVerifyEmailBanner";

/** Renders nothing, so that a banner's change rerenders only this and not the whole app. */
export function GlobalBannerSources() {
	useGlobalNetworkBanner();
	useVerifyEmailBanner();
	useGlobalMessagesBanner();
	useOutOfBandMessage();
	return null;
}
