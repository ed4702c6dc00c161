import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import {
	openAsOnlyScreen,
	useBriskoPaymentsDataSharingConsentUpsertMutation,
	useBriskoPaymentsSetupStripeOnboarding,
	useSetUpContext,
	useSetUpRefreshContext,
	useStepAction,
	useTwoFactorGate,
} from "@/features/BriskoPayments/forScreens";
import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE,
	open,
} from "@/navigation/routes";
import { goBackToPOSHome } from "../../utils/goBackToPOSHome";

/** Stores the consent, passes two-factor authentication, and opens the card processor's page. */
export function usePOSStripeOnboarding() {
	const navigation = useNavigation();
	const isFocused = useIsFocused();
	const setupStatus = useSetUpContext();
	const { updateSetUpStatus } = useSetUpRefreshContext();
	const passTwoFactorGate = useTwoFactorGate();
	const { briskoPaymentsDataSharingConsentUpsert } =
		useBriskoPaymentsDataSharingConsentUpsertMutation();
	const { handleSetupStripeOnboarding } = useBriskoPaymentsSetupStripeOnboarding();

	// If this step is already done, the next one opens, even if the service reports it late.
	const { hostedOnboardingCompleted, bankAccountConnected } = setupStatus;
	const openNextStep = useCallback(() => {
		if (bankAccountConnected) goBackToPOSHome();
		else openAsOnlyScreen(navigation, BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE);
	}, [navigation, bankAccountConnected]);
	useEffect(() => {
		if (isFocused && hostedOnboardingCompleted) openNextStep();
	}, [isFocused, hostedOnboardingCompleted, openNextStep]);

	const pageOpening = useStepAction(async () => {
		const { data } = await handleSetupStripeOnboarding();
		if (!data?.onboardingSetup) throw new Error("There is no address of the onboarding page");
		const { url, returnUrl, refreshUrl } = data.onboardingSetup;
		if (navigation.isFocused())
			open(BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE, { url, returnUrl, refreshUrl });
	});
	const submission = useStepAction(async () => {
		pageOpening.setHasFailed(false);
		if (!setupStatus.dataConsentAccepted) {
			await briskoPaymentsDataSharingConsentUpsert({ consented: true });
			updateSetUpStatus({ dataConsentAccepted: true });
		}
		await passTwoFactorGate(pageOpening.run);
	});
	return {
		handleSubmit: submission.run,
		isLoading: submission.isRunning || pageOpening.isRunning,
		error: submission.hasFailed || pageOpening.hasFailed,
	};
}
