import { useEffect } from "react";
import { Loading } from "@/components/LoadAndError";
import { SentryProfiler } from "@/components/SentryProfiler";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { briskoNative } from "@/platform/briskoNative";
import { device } from "@/platform/device";
import { RightsWhileEditing } from "./RightsWhileEditing";
import { forgetWaitingNavigation } from "./routes";
import { RootStackNavigation } from "./stacks/RootStackNavigation";
import { UnauthenticatedNavigationStack } from "./stacks/UnauthenticatedNavigationStack";
import { UntilPersonIsKnown } from "./UntilPersonIsKnown";

/** One root for people who are signed in and one for all others; neither until it is known which. */
export function AppNavigation() {
	const { isInitializing, isAuthenticated, isLoggingOut, isSwitchingAccount, shouldJoinTeam } =
		useAuthenticationState();

	useEffect(() => {
		if (isInitializing) return;
		// Takes the start picture away.
		briskoNative.startApp();
		device.hideSplash();
	}, [isInitializing]);

	useEffect(() => {
		// What one person was about to see isn't for the next.
		if (isLoggingOut || isSwitchingAccount) forgetWaitingNavigation();
	}, [isLoggingOut, isSwitchingAccount]);

	if (isInitializing) return null;
	// Every screen of the one business goes before the first of the other comes.
	if (isAuthenticated && isSwitchingAccount) return <Loading />;
	if (isAuthenticated)
		return (
			<SentryProfiler name="AppNavigation">
				<UntilPersonIsKnown>
					<RightsWhileEditing>
						<RootStackNavigation />
					</RightsWhileEditing>
				</UntilPersonIsKnown>
			</SentryProfiler>
		);
	return (
		<UnauthenticatedNavigationStack isLoggingOut={isLoggingOut} shouldJoinTeam={shouldJoinTeam} />
	);
}
