import { useAuthorize } from "@/providers/Authorization";
import { EXPERIMENTS, useExperiments } from "@/providers/FlagExperiment";
import { useSetupWizardState } from "@/providers/SetupWizard";
import {
	defaultSignupFormSteps,
	mobileSignupGoalsSteps,
	posSignupFormSteps,
	type StepList,
} from "./stepLists";

/** Decides the steps, how the top priority is asked, and what follows the wizard. */
type SetupWizardVariant = "default" | "mobileIntent" | "signupGoals" | "pointOfSale";

export const stepsByVariant: Record<SetupWizardVariant, StepList> = {
	default: defaultSignupFormSteps,
	mobileIntent: defaultSignupFormSteps,
	signupGoals: mobileSignupGoalsSteps,
	pointOfSale: posSignupFormSteps,
};

/** The variant by the current experiments, which may change during the wizard. */
export function useCurrentVariant(): SetupWizardVariant {
	const { can } = useAuthorize();
	const { experimentEnabled } = useExperiments();
	if (can("viewMobilePOSPilot")) return "pointOfSale";
	if (experimentEnabled(EXPERIMENTS.ObservingMobileIntent)) return "mobileIntent";
	if (experimentEnabled(EXPERIMENTS.MobileSignupGoals)) return "signupGoals";
	return "default";
}

/** The variant that the wizard opened with, while its answers are stored; else the current one. */
export function useSetupWizardVariant(): SetupWizardVariant {
	const currentVariant = useCurrentVariant();
	const { localSetupWizardData } = useSetupWizardState();
	const storedVariant = localSetupWizardData.variant as SetupWizardVariant | undefined;
	return storedVariant ?? currentVariant;
}
