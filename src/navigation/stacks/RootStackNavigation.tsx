import { useState } from "react";
import { LazyGalleryPreview } from "@/components/GalleryPreview/LazyGalleryPreview";
import { LazyBriskoAI } from "@/features/BriskoAI";
import { useSetupWizardState } from "@/providers/SetupWizard";
import { LayoutProvider } from "../layout/LayoutProvider";
import * as names from "../routes/names";
import type { RouteName } from "../routes/places";
import { SignedInNews } from "../SignedInNews";
import { MainTabs } from "../tabs/MainTabs";
import { createStack } from "./screens";
import { useFetchAhead } from "./useFetchAhead";

const RootStack = createStack(["root", "rootModal"], undefined, {
	[names.MAIN_TABS_ROUTE]: MainTabs,
});

/** An owner answers the wizard's questions first; the tabs wait until nothing else is due. */
function useFirstRoute(): RouteName {
	const { setupWizardCompleted, shouldShowNotificationPrompt } = useSetupWizardState();
	const [first] = useState<RouteName>(() => {
		if (!setupWizardCompleted) return names.SETUP_WIZARD_ROUTE;
		if (shouldShowNotificationPrompt) return names.NOTIFICATION_PROMPT_ROUTE;
		return names.MAIN_TABS_ROUTE;
	});
	return first;
}

/** Each next question stands as soon as an answer is saved, and the rest of the way comes while he reads. */
const wayOfNewOwner: RouteName[] = [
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
const nothing: RouteName[] = [];

/** Everything a signed-in person sees: the tabs, and above them each form, picker and flow. */
export function RootStackNavigation() {
	const first = useFirstRoute();
	useFetchAhead(first === names.SETUP_WIZARD_ROUTE ? wayOfNewOwner : nothing);
	return (
		<LayoutProvider>
			<RootStack initialRouteName={first} />
			<LazyBriskoAI />
			<LazyGalleryPreview />
			<SignedInNews />
		</LayoutProvider>
	);
}
