import { useRoute } from "@react-navigation/native";
import { useAuthorize } from "@/providers/Authorization";
import {
	defaultSignupFormSteps,
	mobileSignupGoalsSteps,
	posSignupFormSteps,
	type StepList,
} from "./stepLists";
import { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";

interface SetupWizardSteps {
	setupWizardSteps: StepList;
	/** -1 on a screen that is none of them. */
	currentIndex: number;
}

function useStepList(): StepList {
	const { can } = useAuthorize();
	const { inMobileSignupGoalsExperiment } = useMobileSignupGoalsExperiment();
	if (can("viewMobilePOSPilot")) return posSignupFormSteps;
	return inMobileSignupGoalsExperiment ? mobileSignupGoalsSteps : defaultSignupFormSteps;
}

/** Where the open screen stands in the wizard of this account. */
export function useSetupWizardSteps(): SetupWizardSteps {
	const { name } = useRoute();
	const setupWizardSteps = useStepList();
	return {
		setupWizardSteps,
		currentIndex: setupWizardSteps.findIndex(({ route }) => route === name),
	};
}
