import { useReceiveAttributionMutation } from "@/modules/Authentication/hooks";
import { MAIN_TABS_ROUTE, navigationRef, open } from "@/navigation/routes";
import { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";
import { useNavigateToCreateRoutes } from "./useNavigateToCreateRoutes";

/** The tabs once they are drawn; others take their place when somebody else signs in. */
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

/** Leads from the wizard's last screen to the tabs, and from there to the owner's first form if he chose one. */
export function useOpenApp() {
	const { sendAttribution } = useReceiveAttributionMutation();
	const { inMobileSignupGoalsExperiment } = useMobileSignupGoalsExperiment();
	const { handleNavigate } = useNavigateToCreateRoutes();
	return async (topPriority?: string): Promise<void> => {
		open(MAIN_TABS_ROUTE);
		const tabs = await tabsStand();
		await sendAttribution();
		// That takes a while on a bad line. By now he may have begun something else, or followed a link.
		const isUntouched = drawnTabs() === tabs && !navigationRef.canGoBack();
		if (inMobileSignupGoalsExperiment && isUntouched) await handleNavigate(topPriority);
	};
}
