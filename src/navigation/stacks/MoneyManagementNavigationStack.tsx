import { NavigationRouteContext, useRoute } from "@react-navigation/native";
import { type ComponentType, useMemo } from "react";
import { useMoneyManagementContext, usePermissionRedirect } from "@/features/MoneyManagement";
import {
	MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
	MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
	MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE,
	type Place,
} from "../routes";
import { useFetchAhead } from "./useFetchAhead";

/** Whoever freezes a stolen card doesn't wait for the app. */
const nextScreens = [
	MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
	MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
	MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE,
] as const;

/** The money area: its screens are those that fit how far the business is with its account. */
export function makeMoneyManagementNavigationStack(
	createStack: (places: readonly Place[]) => ComponentType,
) {
	const LoadingStack = createStack(["moneyLoading"]);
	/** A stack takes note of the screen that somebody asked for: this one leaves it to the next. */
	const Loading = () => {
		const route = useRoute();
		const unasked = useMemo(() => ({ ...route, params: undefined }), [route]);
		return (
			<NavigationRouteContext value={unasked}>
				<LoadingStack />
			</NavigationRouteContext>
		);
	};
	const OnboardedStack = createStack(["money", "moneyModal"]);
	const Onboarded = () => {
		useFetchAhead(nextScreens);
		return <OnboardedStack />;
	};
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
