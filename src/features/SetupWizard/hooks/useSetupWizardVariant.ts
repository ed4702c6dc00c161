import { useAuthorize } from "@/providers/Authorization";
import { EXPERIMENTS, useExperiments } from "@/providers/FlagExperiment";
import { useSetupWizardState } from "@/providers/SetupWizard";
import {
	defaultSignupFormSteps,
	mobileSignupGoalsSteps,
	posSignupFormSteps,
	type StepList,
} from "./stepLists";

/** Decides the steps, what the question for the top priority looks like, and what follows the wizard. */
type SetupWizardVariant = "default" | "mobileIntent" | "signupGoals" | "pointOfSale";

export const stepsOf: Record<SetupWizardVariant, StepList> = {
	default: defaultSignupFormSteps,
	mobileIntent: defaultSignupFormSteps,
	signupGoals: mobileSignupGoalsSteps,
	pointOfSale: posSignupFormSteps,
};

/** What the service would give this account now. It may change while somebody answers questions. */
export function useCurrentVariant(): SetupWizardVariant {
	const { can } = useAuthorize();
	const { experimentEnabled } = useExperiments();
	if (can("viewMobilePOSPilot")) return "pointOfSale";
	if (experimentEnabled(EXPERIMENTS.ObservingMobileIntent)) return "mobileIntent";
	return experimentEnabled(EXPERIMENTS.MobileSignupGoals) ? "signupGoals" : "default";
}

/** The one that the wizard opened with, as long as its answers are kept; else the current one. */
export function useSetupWizardVariant(): SetupWizardVariant {
	const current = useCurrentVariant();
	const { variant } = useSetupWizardState().localSetupWizardData;
	return (variant as SetupWizardVariant | undefined) ?? current;
}
