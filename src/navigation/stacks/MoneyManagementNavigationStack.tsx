import { NavigationRouteContext, useRoute } from "@react-navigation/native";
import { type ComponentType, useMemo } from "react";
import { useMoneyManagementContext, usePermissionRedirect } from "@/features/MoneyManagement";
import {
	MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
	MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
	MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE,
	type ScreenGroup,
} from "../routes";
import { usePrefetchScreens } from "./usePrefetchScreens";

/** Loaded ahead, so that a stolen card can be frozen without delay. */
const likelyNextScreens = [
	MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
	MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
	MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE,
] as const;

/** The money area. Shows the stack for the current state of the business's account. */
export function makeMoneyManagementNavigationStack(
	createStack: (groups: readonly ScreenGroup[]) => ComponentType,
) {
	const LoadingStack = createStack(["moneyLoading"]);
	/** Hides the requested screen from the loading stack, which would consume it. The next stack opens it. */
	const LoadingAccount = () => {
		const route = useRoute();
		const routeWithoutParams = useMemo(() => ({ ...route, params: undefined }), [route]);
		return (
			<NavigationRouteContext value={routeWithoutParams}>
				<LoadingStack />
			</NavigationRouteContext>
		);
	};
	const OnboardedStack = createStack(["money", "moneyModal"]);
	const Onboarded = () => {
		usePrefetchScreens(likelyNextScreens);
		return <OnboardedStack />;
	};
	const SignUpStack = createStack(["moneySignUp"]);
	const WaitingStack = createStack(["moneyWaiting"]);

	return function MoneyManagementNavigationStack() {
		const isBlocked = usePermissionRedirect({ allowOnlyAccountOwner: true });
		const { isLoaded, onboardingChecks } = useMoneyManagementContext();
		if (isBlocked) return null;
		if (!isLoaded) return <LoadingAccount />;
		if (!onboardingChecks.shouldSeeOnboardingFlow) return <Onboarded />;
		const isWaiting = onboardingChecks.isInPendingState || onboardingChecks.isInFailedState;
		return isWaiting ? <WaitingStack /> : <SignUpStack />;
	};
}
