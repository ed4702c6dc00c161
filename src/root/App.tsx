import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { useContext, useEffect, useMemo, useRef } from "react";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { FileViewer } from "@/components/FileViewer";
import { ScreensBelowVoiceCard } from "@/features/BriskoAI";
import {
	GlobalBannerContainer,
	GlobalBannerSources,
	ScreensBelowBanner,
} from "@/features/GlobalBanner";
import { FailedSubmissionsBannerManager } from "@/features/JobForm/components/FailedJobFormSubmissionsOverlay";
import { LazyRefusedWrites } from "@/modules/OfflineWrites/LazyRefusedWrites";
import { AppNavigation } from "@/navigation";
import { IncomingLinks, linking } from "@/navigation/links";
import { navigationRef } from "@/navigation/routes/navigationRef";
import { OfflineTrackingProvider } from "@/providers/OfflineTracking";
import { SessionContext } from "@/providers/Session";
import { clearOldToast, useTessalineTheme } from "@/tessaline";
import { markScreenNavigationStart, useFirebaseScreenViews } from "@/utils/analytics";
import { setUserSystemColor, useConnectivityLossLogger } from "@/utils/logging";
import { useStartupTelemetry } from "@/utils/profiling";
import { DevMenu } from "./DevMenu";
import { useForceUpgradeSetup } from "./forceUpgrade/useForceUpgradeSetup";
import { ScreensBesideBars } from "./ScreensBesideBars";
import { Toasts } from "./Toasts";

const documentTitle = {
	formatter: (options?: { title?: string }) => options?.title || "Brisko",
};

/** Money is released after the start, which it would slow down. */
const RELEASE_DELAY_MS = 10_000;

/** Releases the holds on clients' cards that an ended app or a logout has left behind. */
async function releaseHeldMoney() {
	const { heldMoney } = await import("@/features/Payment/charging/heldMoney");
	await heldMoney.releaseLeftovers();
}

export function App() {
	const accountId = useContext(SessionContext).session?.accountId;
	useEffect(() => {
		if (!accountId) return;
		// Retried at the next start or sign-in.
		const timer = setTimeout(() => releaseHeldMoney().catch(() => undefined), RELEASE_DELAY_MS);
		return () => clearTimeout(timer);
	}, [accountId]);

	useStartupTelemetry();
	useForceUpgradeSetup();
	setUserSystemColor();
	useConnectivityLossLogger();
	const { trackFirebaseScreenViews } = useFirebaseScreenViews();
	const { tokens } = useTessalineTheme();
	const lastRouteRef = useRef<{ name: string; key: string }>(undefined);

	const handleNavigation = () => {
		const route = navigationRef.getCurrentRoute();
		if (route && route.name !== lastRouteRef.current?.name) markScreenNavigationStart(route.name);
		if (route?.key !== lastRouteRef.current?.key) clearOldToast();
		lastRouteRef.current = route;
		void trackFirebaseScreenViews();
	};
	const theme = useMemo(
		() => ({
			...DefaultTheme,
			colors: {
				...DefaultTheme.colors,
				// Grey, so that the white content stands out.
				background: tokens["color-surface--background"],
				card: tokens["color-surface"],
			},
		}),
		[tokens],
	);

	return (
		<OfflineTrackingProvider>
			<NavigationContainer
				ref={navigationRef}
				theme={theme}
				linking={linking}
				documentTitle={documentTitle}
				onStateChange={handleNavigation}
			>
				<IncomingLinks />
				<ScreensBelowVoiceCard>
					<ScreensBesideBars>
						<GlobalBannerContainer />
						<ScreensBelowBanner>
							<AppNavigation />
						</ScreensBelowBanner>
					</ScreensBesideBars>
				</ScreensBelowVoiceCard>
				<AfterFirstFrame>
					{() => (
						<>
							<GlobalBannerSources />
							<FailedSubmissionsBannerManager />
							<LazyRefusedWrites />
						</>
					)}
				</AfterFirstFrame>
			</NavigationContainer>
			<AfterFirstFrame>
				{() => (
					<>
						<Toasts />
						<FileViewer />
						<DevMenu />
					</>
				)}
			</AfterFirstFrame>
		</OfflineTrackingProvider>
	);
}
