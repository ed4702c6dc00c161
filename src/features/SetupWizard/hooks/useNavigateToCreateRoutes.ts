import {
	CLIENT_CREATE_ROUTE,
	INVOICE_CREATE_ROUTE,
	JOB_CREATE_ROUTE,
	MAIN_TABS_ROUTE,
	open,
	QUOTE_CREATE_ROUTE,
	type RouteName,
} from "@/navigation/routes";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { useUserContext } from "@/providers/User";
import { pause } from "@/utils/pause";
import { EXPERIMENTAL_TOP_PRIORITY_KEY, storage, storeOptional } from "@/utils/storage";

const createRoutesByGoal = new Map<string, RouteName>([
	["Win more work", QUOTE_CREATE_ROUTE],
	["Get paid faster", INVOICE_CREATE_ROUTE],
	["Increase efficiency", JOB_CREATE_ROUTE],
	["Other", CLIENT_CREATE_ROUTE],
]);

/** Opens the form that fits the owner's first goal. Once per user. */
export function useNavigateToCreateRoutes() {
	const { id: userId } = useUserContext().user;
	const { setupWizardData } = useSetupWizardContext();
	const handleNavigate = async (topPriority?: string): Promise<void> => {
		const hasOpenedFormKey = `${EXPERIMENTAL_TOP_PRIORITY_KEY}-${userId}`;
		if (storage.readBoolean(hasOpenedFormKey)) return;
		const goal = setupWizardData.topPriority ?? topPriority ?? "";
		// Lets the navigation that is under way end first.
		await pause(0);
		const createRoute = createRoutesByGoal.get(goal);
		// The empty object removes parameters with which the form was opened before.
		if (createRoute) open(createRoute, {});
		else open(MAIN_TABS_ROUTE);
		storeOptional(hasOpenedFormKey, true);
	};
	return { handleNavigate };
}
