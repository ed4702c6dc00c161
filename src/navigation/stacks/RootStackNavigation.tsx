import { useState } from "react";
import { LazyGalleryPreview } from "@/components/GalleryPreview/LazyGalleryPreview";
import { LazyBriskoAI } from "@/features/BriskoAI";
import { useSetupWizardState } from "@/providers/SetupWizard";
import { LayoutProvider } from "../layout/LayoutProvider";
import * as names from "../routes/names";
import type { RouteName } from "../routes/screenGroups";
import { SignedInNotifications } from "../SignedInNotifications";
import { MainTabs } from "../tabs/MainTabs";
import { createStack } from "./screens";
import { useAskAdminForNotificationPermission } from "./useAskForNotificationPermission";
import { usePrefetchScreens } from "./usePrefetchScreens";

const RootStack = createStack(["root", "rootModal"], { [names.MAIN_TABS_ROUTE]: MainTabs });

/** An owner first completes the setup wizard. The tabs come last. */
function useFirstRoute(): RouteName {
	const { setupWizardCompleted, shouldShowNotificationPrompt } = useSetupWizardState();
	const [firstRoute] = useState<RouteName>(() => {
		if (!setupWizardCompleted) return names.SETUP_WIZARD_ROUTE;
		if (shouldShowNotificationPrompt) return names.NOTIFICATION_PROMPT_ROUTE;
		return names.MAIN_TABS_ROUTE;
	});
	return firstRoute;
}

/** Loaded ahead, so that each step of the wizard opens as soon as the previous answer is saved. */
const wizardScreens: RouteName[] = [
	names.COMPANY_SETUP_ROUTE,
	names.BUSINESS_GOAL_ROUTE,
	names.AUTH0_COMPANY_SETUP_ROUTE,
	names.COMPANY_ROUTE,
	names.BUSINESS_ROUTE,
	names.REVENUE_ROUTE,
	names.TOP_PRIORITY_ROUTE,
	names.HEARD_ABOUT_US_ROUTE,
	names.MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE,
	names.BENEFITS_FLOW_ROUTE,
	names.NOTIFICATION_PROMPT_ROUTE,
	names.HOME_ROUTE,
];
const noScreens: RouteName[] = [];

/** All screens of a signed-in user: the tabs, and above them forms, pickers and flows. */
export function RootStackNavigation() {
	const firstRoute = useFirstRoute();
	useAskAdminForNotificationPermission(firstRoute === names.MAIN_TABS_ROUTE);
	usePrefetchScreens(firstRoute === names.SETUP_WIZARD_ROUTE ? wizardScreens : noScreens);
	return (
		<LayoutProvider>
			<RootStack initialRouteName={firstRoute} />
			<LazyBriskoAI />
			<LazyGalleryPreview />
			<SignedInNotifications />
		</LayoutProvider>
	);
}
