import { LazyGalleryPreview } from "@/components/GalleryPreview/LazyGalleryPreview";
import { LazyBriskoAI } from "@/features/BriskoAI";
import { useSetupWizardState } from "@/providers/SetupWizard";
import { LayoutProvider } from "../layout/LayoutProvider";
import {
	MAIN_TABS_ROUTE,
	NOTIFICATION_PROMPT_ROUTE,
	type RouteName,
	SETUP_WIZARD_ROUTE,
} from "../routes";
import { SignedInNews } from "../SignedInNews";
import { MainTabs } from "../tabs/MainTabs";
import { featureRoutes } from "./featureRoutes";
import { createStack } from "./screens";

const RootStack = createStack(["root", "rootModal"], undefined, { [MAIN_TABS_ROUTE]: MainTabs });

/** A placeholder would lead nowhere. */
const isBuilt = (route: RouteName) => featureRoutes.some(({ name }) => name === route);

/** An owner answers the wizard's questions first; the tabs wait until nothing else is due. */
function useFirstRoute(): RouteName {
	const { setupWizardCompleted, shouldShowNotificationPrompt } = useSetupWizardState();
	if (!setupWizardCompleted && isBuilt(SETUP_WIZARD_ROUTE)) return SETUP_WIZARD_ROUTE;
	if (shouldShowNotificationPrompt && isBuilt(NOTIFICATION_PROMPT_ROUTE)) {
		return NOTIFICATION_PROMPT_ROUTE;
	}
	return MAIN_TABS_ROUTE;
}

/** Everything a signed-in person sees: the tabs, and above them each form, picker and flow. */
export const RootStackNavigation = () => (
	<LayoutProvider>
		<RootStack initialRouteName={useFirstRoute()} />
		<LazyBriskoAI />
		<LazyGalleryPreview />
		<SignedInNews />
	</LayoutProvider>
);
