import { useEffect } from "react";
import { Loading } from "@/components/LoadAndError";
import { SentryProfiler } from "@/components/SentryProfiler";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { briskoNative } from "@/platform/briskoNative";
import { device } from "@/platform/device";
import { KeepRightsWhileEditing } from "./KeepRightsWhileEditing";
import { forgetWaitingNavigation } from "./routes";
import { RootStackNavigation } from "./stacks/RootStackNavigation";
import { UnauthenticatedNavigationStack } from "./stacks/UnauthenticatedNavigationStack";
import { WaitForRights } from "./WaitForRights";

/** Shows one navigator for signed-in users and one for all others, and nothing until it is known which one applies. */
export function AppNavigation() {
	const { isInitializing, isAuthenticated, isLoggingOut, isSwitchingAccount, shouldJoinTeam } =
		useAuthenticationState();

	useEffect(() => {
		if (isInitializing) return;
		// Hides the splash screen.
		briskoNative.startApp();
		device.hideSplash();
	}, [isInitializing]);

	useEffect(() => {
		// Screens requested for one user must not open for the next.
		if (isLoggingOut || isSwitchingAccount) forgetWaitingNavigation();
	}, [isLoggingOut, isSwitchingAccount]);

	if (isInitializing) return null;
	// Unmounts all screens of the previous business before the new one's first screen opens.
	if (isAuthenticated && isSwitchingAccount) return <Loading />;
	if (isAuthenticated)
		return (
			<SentryProfiler name="AppNavigation">
				<WaitForRights>
					<KeepRightsWhileEditing>
						<RootStackNavigation />
					</KeepRightsWhileEditing>
				</WaitForRights>
			</SentryProfiler>
		);
	return (
		<UnauthenticatedNavigationStack isLoggingOut={isLoggingOut} shouldJoinTeam={shouldJoinTeam} />
	);
}
