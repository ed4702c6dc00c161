import { useReceiveAttributionMutation } from "@/modules/Authentication/hooks";
import { MAIN_TABS_ROUTE, navigationRef, open } from "@/navigation/routes";
import { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";
import { useNavigateToCreateRoutes } from "./useNavigateToCreateRoutes";

/** The navigation key of the tabs, once they are rendered; it changes when another user signs in. */
function findRenderedTabsKey(): string | undefined {
	const rootState = navigationRef.getRootState();
	const tabs = rootState?.routes.find(({ name }) => name === MAIN_TABS_ROUTE);
	const areTabsRendered = tabs?.state !== undefined;
	return areTabsRendered ? tabs.key : undefined;
}

/** Resolves with the tabs' key one frame after they were rendered. */
function waitForTabs(): Promise<string> {
	return new Promise((resolve) => {
		const resolveIfRendered = () => {
			const tabsKey = findRenderedTabsKey();
			if (!tabsKey) return;
			removeListener();
			requestAnimationFrame(() => resolve(tabsKey));
		};
		const removeListener = navigationRef.addListener("state", resolveIfRendered);
		resolveIfRendered();
	});
}

/** Leads from the wizard's last screen to the tabs, and from there to the form for the owner's goal, if any. */
export function useOpenApp() {
	const { sendAttribution } = useReceiveAttributionMutation();
	const { inMobileSignupGoalsExperiment } = useMobileSignupGoalsExperiment();
	const { handleNavigate } = useNavigateToCreateRoutes();
	return async (topPriority?: string): Promise<void> => {
		open(MAIN_TABS_ROUTE);
		const openedTabsKey = await waitForTabs();
		await sendAttribution();
		// That takes a while on a slow connection: the user may have opened another screen, or signed out.
		const hasUserStayed = findRenderedTabsKey() === openedTabsKey && !navigationRef.canGoBack();
		if (inMobileSignupGoalsExperiment && hasUserStayed) await handleNavigate(topPriority);
	};
}
