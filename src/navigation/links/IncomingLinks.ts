import { useNativeListenerSetup } from "@/hooks/useNativeListenerSetup";
import { useDeepLinkSetup } from "./useDeepLinkSetup";
import { useDeferredDeepLinkSetup } from "./useDeferredDeepLinkSetup";

/** Draws nothing: hears what leads into the app for as long as it runs, whoever is signed in. */
export function IncomingLinks() {
	useNativeListenerSetup();
	useDeepLinkSetup();
	useDeferredDeepLinkSetup();
	return null;
}
