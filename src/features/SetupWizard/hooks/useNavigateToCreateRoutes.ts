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

const forms: Partial<Record<string, RouteName>> = {
	"Win more work": QUOTE_CREATE_ROUTE,
	"Get paid faster": INVOICE_CREATE_ROUTE,
	"Increase efficiency": JOB_CREATE_ROUTE,
	Other: CLIENT_CREATE_ROUTE,
};

/** Opens the form that fits the owner's first goal. Once per user. */
export function useNavigateToCreateRoutes() {
	const { id } = useUserContext().user;
	const { setupWizardData } = useSetupWizardContext();
	const handleNavigate = async (topPriority?: string): Promise<void> => {
		const key = `${EXPERIMENTAL_TOP_PRIORITY_KEY}-${id}`;
		if (storage.readBoolean(key)) return;
		const goal = setupWizardData.topPriority ?? topPriority ?? "";
		await pause(0);
		const form = Object.hasOwn(forms, goal) ? forms[goal] : undefined;
		if (form) open(form, {});
		else open(MAIN_TABS_ROUTE);
		storeOptional(key, true);
	};
	return { handleNavigate };
}
