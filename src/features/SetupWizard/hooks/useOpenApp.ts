import { useReceiveAttributionMutation } from "@/modules/Authentication/hooks";
import { MAIN_TABS_ROUTE, navigationRef, open } from "@/navigation/routes";
import { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";
import { useNavigateToCreateRoutes } from "./useNavigateToCreateRoutes";

/** Resolves once the tabs have been drawn. */
const tabsStand = () =>
	new Promise<void>((resolve) => {
		const stop = navigationRef.addListener("state", look);
		function look() {
			const open = navigationRef.getRootState()?.routes;
			if (!open?.find(({ name }) => name === MAIN_TABS_ROUTE)?.state) return;
			stop();
			requestAnimationFrame(() => resolve());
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
		await tabsStand();
		await sendAttribution();
		// By now he may have begun something else, or followed a link.
		if (inMobileSignupGoalsExperiment && !navigationRef.canGoBack())
			await handleNavigate(topPriority);
	};
}
