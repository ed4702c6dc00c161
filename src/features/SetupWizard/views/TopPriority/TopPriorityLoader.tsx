import { useSetupWizardVariant } from "../../hooks";
import { ExperimentalMobileIntent } from "./ExperimentalMobileIntent";
import { ExperimentalTopPriority } from "./ExperimentalTopPriority";
import { TopPriority } from "./TopPriority";

/** The question for the top priority, as the account's experiments want it asked. */
export function TopPriorityLoader() {
	const variant = useSetupWizardVariant();
	if (variant === "mobileIntent") return <ExperimentalMobileIntent />;
	return variant === "signupGoals" ? <ExperimentalTopPriority /> : <TopPriority />;
}
