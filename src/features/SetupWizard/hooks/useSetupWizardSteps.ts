import { useRoute } from "@react-navigation/native";
import { useAuthorize } from "@/modules/Authentication/authorization";
import { defaultSignupFormSteps, posSignupFormSteps, type StepList } from "./stepLists";

interface SetupWizardSteps {
	setupWizardSteps: StepList;
	/** -1 on a screen that is none of them. */
	currentIndex: number;
}

/** Where the open screen stands in the wizard of this account. */
export function useSetupWizardSteps(): SetupWizardSteps {
	const { name } = useRoute();
	const { can } = useAuthorize();
	const setupWizardSteps = can("viewMobilePOSPilot") ? posSignupFormSteps : defaultSignupFormSteps;
	return {
		setupWizardSteps,
		currentIndex: setupWizardSteps.findIndex(({ route }) => route === name),
	};
}
