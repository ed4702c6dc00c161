import { useReceiveAttributionMutation } from "@/modules/Authentication/hooks";
import { MAIN_TABS_ROUTE, navigationRef, open } from "@/navigation/routes";
import { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";
import { useNavigateToCreateRoutes } from "./useNavigateToCreateRoutes";

/** The key of the tabs, once they are rendered; it changes when another user signs in. */
const drawnTabs = () => {
	const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === MAIN_TABS_ROUTE);
	return tabs?.state && tabs.key;
};

const tabsStand = () =>
	new Promise<string>((resolve) => {
		const stop = navigationRef.addListener("state", look);
		function look() {
			const tabs = drawnTabs();
			if (!tabs) return;
			stop();
			requestAnimationFrame(() => resolve(tabs));
		}
		look();
	});

/** Leads from the wizard's last screen to the tabs, and from there to the form for the owner's goal, if any. */
export function useOpenApp() {
	const { sendAttribution } = useReceiveAttributionMutation();
	const { inMobileSignupGoalsExperiment } = useMobileSignupGoalsExperiment();
	const { handleNavigate } = useNavigateToCreateRoutes();
	return async (topPriority?: string): Promise<void> => {
		open(MAIN_TABS_ROUTE);
		const tabs = await tabsStand();
		await sendAttribution();
		// That takes a while on a slow connection: the user may have opened something else, or followed a link.
		const isUntouched = drawnTabs() === tabs && !navigationRef.canGoBack();
		if (inMobileSignupGoalsExperiment && isUntouched) await handleNavigate(topPriority);
	};
}
