import { useEffect } from "react";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { briskoNative } from "@/platform/briskoNative";
import { device } from "@/platform/device";
import { forgetWaitingNavigation } from "./routes";
import { RootStackNavigation } from "./stacks/RootStackNavigation";
import { UnauthenticatedNavigationStack } from "./stacks/UnauthenticatedNavigationStack";

/** One root for people who are signed in and one for all others; neither until it is known which. */
export function AppNavigation() {
	const { isInitializing, isAuthenticated, isLoggingOut, shouldJoinTeam } =
		useAuthenticationState();

	useEffect(() => {
		if (isInitializing) return;
		// Takes the start picture away.
		briskoNative.startApp();
		device.hideSplash();
	}, [isInitializing]);

	useEffect(() => {
		// What one person was about to see isn't for the next.
		if (isLoggingOut) forgetWaitingNavigation();
	}, [isLoggingOut]);

	if (isInitializing) return null;
	if (isAuthenticated) return <RootStackNavigation />;
	return (
		<UnauthenticatedNavigationStack isLoggingOut={isLoggingOut} shouldJoinTeam={shouldJoinTeam} />
	);
}
