import { useSetupWizardVariant } from "../../hooks";
import { ExperimentalMobileIntent } from "./ExperimentalMobileIntent";
import { ExperimentalTopPriority } from "./ExperimentalTopPriority";
import { TopPriority } from "./TopPriority";

/** The question for the top priority, in the account's variant. */
export function TopPriorityLoader() {
	const variant = useSetupWizardVariant();
	if (variant === "mobileIntent") return <ExperimentalMobileIntent />;
	return variant === "signupGoals" ? <ExperimentalTopPriority /> : <TopPriority />;
}
