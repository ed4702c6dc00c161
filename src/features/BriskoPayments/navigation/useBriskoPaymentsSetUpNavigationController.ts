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
import type { SetUpOrigin } from "../params";
import { closeParentNavigator } from "./leaveScreen";
import { nextStep } from "./nextStep";
import { openAsOnlyScreen } from "./openAsOnlyScreen";
import { originOf, returnRouteOf } from "./origin";
import { useBriskoPaymentsSetupStripeOnboarding } from "./useBriskoPaymentsSetupStripeOnboarding";

/** Opens the next open step of the set-up. */
export function useBriskoPaymentsSetUpNavigationController(setUpStatus: SetUpStatus) {
	const navigation = useNavigation();
	const { name, params } = useRoute();
	const { uuid } = useUserContext().user;
	const { refetchOnce, updateSetUpStatus } = useSetUpRefreshContext();
	const { handleSetupStripeOnboarding } = useBriskoPaymentsSetupStripeOnboarding();
	const latestRef = useLatest({ setUpStatus, origin: originOf(params), uuid });

	const openHostedOnboarding = useCallback(
		async (origin: SetUpOrigin): Promise<void> => {
			const { data } = await handleSetupStripeOnboarding();
			if (!data?.onboardingSetup) throw new Error("There is no address of the onboarding page");
			const { url, returnUrl, refreshUrl } = data.onboardingSetup;
			if (!navigation.isFocused()) return;
			open(BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE, {
				...origin,
				url,
				returnUrl,
				refreshUrl,
			});
		},
		[navigation, handleSetupStripeOnboarding],
	);

	/**
	 * `confirmedStatus` is what the service has just said; the status may not include it yet. Rejects if the next step
	 * can't be opened, which leaves the user on this screen.
	 */
	const navigateToNextStep = useCallback(
		async (confirmedStatus: Partial<SetUpStatus> = {}): Promise<void> => {
			const { origin } = latestRef.current;
			updateSetUpStatus(confirmedStatus);
			if (confirmedStatus.bankAccountConnected && origin.fromPayoutAccountManagement) {
				if (navigation.isFocused()) closeParentNavigator(navigation, origin);
				return;
			}

			let loadedStatus: SetUpStatus | undefined = latestRef.current.setUpStatus;
			if (loadedStatus.acceptedTos === undefined) loadedStatus = await refetchOnce();
			if (!loadedStatus) throw new Error("The service doesn't say how far the set-up has come");
			if (!navigation.isFocused()) return;

			const status = { ...loadedStatus, ...confirmedStatus };
			const step = nextStep(status, (route) => hasViewedScreen(route, latestRef.current.uuid));
			if (step === BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE) {
				const isStepOpen = name === step;
				if (isStepOpen && status.dataConsentAccepted) await openHostedOnboarding(origin);
				else open(step, origin);
				return;
			}
			if (step === BRISKO_PAYMENTS_HOME_ROUTE && returnRouteOf(origin)) {
				closeParentNavigator(navigation, origin);
				return;
			}

			const stackRoutes: readonly string[] = navigation.getState()?.routeNames ?? [];
			if (stackRoutes.includes(step)) {
				const homeParams = { shouldIgnoreLandingScreen: true };
				openAsOnlyScreen(navigation, step, {
					...origin,
					...(step === BRISKO_PAYMENTS_HOME_ROUTE && homeParams),
				});
				return;
			}
			// The point of sale's set-up has a single step for the bank, after which its Home opens.
			if (status.bankAccountConnected) open(POS_HOME_TAB_ROUTE, { screen: POS_HOME_ROUTE });
			else openAsOnlyScreen(navigation, BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, origin);
		},
		[name, navigation, refetchOnce, updateSetUpStatus, openHostedOnboarding],
	);
	return { navigateToNextStep };
}
