import { useMoneyManagementContext, usePermissionRedirect } from "@/features/MoneyManagement";
import { createStack } from "./screens";

const Loading = createStack(["moneyLoading"]);
const Onboarded = createStack(["money", "moneyModal"]);
const SignUp = createStack(["moneySignUp"]);
const Waiting = createStack(["moneyWaiting"]);

/** The money area: its screens are those that fit how far the business is with its account. */
export function MoneyManagementNavigationStack() {
	const isBlocked = usePermissionRedirect({ allowOnlyAccountOwner: true });
	const { isLoaded, onboardingChecks } = useMoneyManagementContext();
	if (isBlocked) return null;
	if (!isLoaded) return <Loading />;
	if (!onboardingChecks.shouldSeeOnboardingFlow) return <Onboarded />;
	const isWaiting = onboardingChecks.isInPendingState || onboardingChecks.isInFailedState;
	return isWaiting ? <Waiting /> : <SignUp />;
}
