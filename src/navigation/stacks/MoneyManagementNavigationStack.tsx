import type { ComponentType } from "react";
import { useMoneyManagementContext, usePermissionRedirect } from "@/features/MoneyManagement";
import type { Place } from "../routes";

/** The money area: its screens are those that fit how far the business is with its account. */
export function makeMoneyManagementNavigationStack(
	createStack: (places: readonly Place[]) => ComponentType,
) {
	const Loading = createStack(["moneyLoading"]);
	const Onboarded = createStack(["money", "moneyModal"]);
	const SignUp = createStack(["moneySignUp"]);
	const Waiting = createStack(["moneyWaiting"]);

	return function MoneyManagementNavigationStack() {
		const isBlocked = usePermissionRedirect({ allowOnlyAccountOwner: true });
		const { isLoaded, onboardingChecks } = useMoneyManagementContext();
		if (isBlocked) return null;
		if (!isLoaded) return <Loading />;
		if (!onboardingChecks.shouldSeeOnboardingFlow) return <Onboarded />;
		const isWaiting = onboardingChecks.isInPendingState || onboardingChecks.isInFailedState;
		return isWaiting ? <Waiting /> : <SignUp />;
	};
}
