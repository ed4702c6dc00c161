import { lazy, Suspense } from "react";
import { useNativeListenerSetup } from "@/hooks/useNativeListenerSetup";
import { useDeepLinkSetup } from "./useDeepLinkSetup";
import { useDeferredDeepLinkSetup } from "./useDeferredDeepLinkSetup";

const LeaveForInvitation = lazy(async () => ({
	default: (await import("./LeaveForInvitation")).LeaveForInvitation,
}));

/** Receives all links into the app while it runs, whether a user is signed in or not. */
export function IncomingLinks() {
	useNativeListenerSetup();
	useDeepLinkSetup();
	const logoutForInvitation = useDeferredDeepLinkSetup();
	if (!logoutForInvitation) return null;
	return (
		<Suspense>
			<LeaveForInvitation onLeave={logoutForInvitation} />
		</Suspense>
	);
}
