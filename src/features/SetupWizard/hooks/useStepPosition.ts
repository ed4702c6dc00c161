import { useRoute } from "@react-navigation/native";
import { stepsByVariant, useSetupWizardVariant } from "./useSetupWizardVariant";

/** The open screen's position in this account's wizard. */
export function useStepPosition() {
	const { name: currentRoute } = useRoute();
	const variant = useSetupWizardVariant();
	const setupWizardSteps = stepsByVariant[variant];
	/** -1 for a screen that isn't a step. */
	const currentIndex = setupWizardSteps.findIndex(({ route }) => route === currentRoute);
	const isStep = currentIndex !== -1;
	const nextRoute = isStep ? setupWizardSteps[currentIndex + 1]?.route : undefined;
	return { setupWizardSteps, currentIndex, nextRoute };
}
