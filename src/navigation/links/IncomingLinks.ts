import { useNativeListenerSetup } from "@/hooks/useNativeListenerSetup";
import { useDeepLinkSetup } from "./useDeepLinkSetup";
import { useDeferredDeepLinkSetup } from "./useDeferredDeepLinkSetup";

/** Renders nothing. Receives all links into the app while it runs, whether a user is signed in or not. */
export function IncomingLinks() {
	useNativeListenerSetup();
	useDeepLinkSetup();
	useDeferredDeepLinkSetup();
	return null;
}
