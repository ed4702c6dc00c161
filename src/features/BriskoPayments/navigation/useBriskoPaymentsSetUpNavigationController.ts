import { useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	open,
	POS_HOME_ROUTE,
	POS_HOME_TAB_ROUTE,
} from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { useLatest } from "@/utils/useLatest";
import { hasViewedScreen, type SetUpStatus, useSetUpRefreshContext } from "../context";
import { closeParentNavigator, startWith } from "./leaving";
import { nextStep } from "./nextStep";
import { originOf, returnRouteOf } from "./origin";
import { useBriskoPaymentsSetupStripeOnboarding } from "./useBriskoPaymentsSetupStripeOnboarding";

/** Opens the next open step of the set-up. */
export function useBriskoPaymentsSetUpNavigationController(setUpStatus: SetUpStatus) {
	const navigation = useNavigation();
	const { name, params } = useRoute();
	const { uuid } = useUserContext().user;
	const { refetchOnce, confirm } = useSetUpRefreshContext();
	const { handleSetupStripeOnboarding } = useBriskoPaymentsSetupStripeOnboarding();
	const latest = useLatest({ setUpStatus, origin: originOf(params), uuid });

	/**
	 * `confirmed` is what the service has just said; the status may not include it yet. Rejects if the next step
	 * can't be opened, which leaves the user on this screen.
	 */
	const navigateToNextStep = useCallback(
		async (confirmed: Partial<SetUpStatus> = {}): Promise<void> => {
			const { origin } = latest.current;
			confirm(confirmed);
			if (confirmed.bankAccountConnected && origin.fromPayoutAccountManagement) {
				if (navigation.isFocused()) closeParentNavigator(navigation, origin);
				return;
			}

			const { setUpStatus } = latest.current;
			const known = setUpStatus.acceptedTos === undefined ? await refetchOnce() : setUpStatus;
			if (!known) throw new Error("The service doesn't say how far the set-up has come");
			const status = { ...known, ...confirmed };

			if (!navigation.isFocused()) return;
			const step = nextStep(status, (route) => hasViewedScreen(route, latest.current.uuid));
			if (step === BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE) {
				if (name !== step || !status.dataConsentAccepted) {
					open(step, origin);
					return;
				}
				const { data } = await handleSetupStripeOnboarding();
				if (!data?.onboardingSetup) throw new Error("There is no address of the onboarding page");
				const { url, returnUrl, refreshUrl } = data.onboardingSetup;
				if (navigation.isFocused())
					open(BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE, {
						...origin,
						url,
						returnUrl,
						refreshUrl,
					});
				return;
			}
			if (step === BRISKO_PAYMENTS_HOME_ROUTE && returnRouteOf(origin)) {
				closeParentNavigator(navigation, origin);
				return;
			}
			// The point of sale has its own bank step under that name, after which its Home opens.
			const isHere = navigation.getState()?.routeNames.includes(step as never);
			if (!isHere && status.bankAccountConnected) {
				open(POS_HOME_TAB_ROUTE, { screen: POS_HOME_ROUTE });
				return;
			}
			startWith(navigation, isHere ? step : BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, {
				...origin,
				...(step === BRISKO_PAYMENTS_HOME_ROUTE && { shouldIgnoreLandingScreen: true }),
			});
		},
		[name, navigation, refetchOnce, confirm, handleSetupStripeOnboarding],
	);
	return { navigateToNextStep };
}
