import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import {
	startWith,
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
	const status = useSetUpContext();
	const { confirm } = useSetUpRefreshContext();
	const passTwoFactorGate = useTwoFactorGate();
	const { briskoPaymentsDataSharingConsentUpsert } =
		useBriskoPaymentsDataSharingConsentUpsertMutation();
	const { handleSetupStripeOnboarding } = useBriskoPaymentsSetupStripeOnboarding();

	// If this step is already done, the next one opens, even if the service reports it late.
	const { hostedOnboardingCompleted, bankAccountConnected } = status;
	const goOn = useCallback(() => {
		if (bankAccountConnected) goBackToPOSHome();
		else startWith(navigation, BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE);
	}, [navigation, bankAccountConnected]);
	useEffect(() => {
		if (isFocused && hostedOnboardingCompleted) goOn();
	}, [isFocused, hostedOnboardingCompleted, goOn]);

	const openPage = useStepAction(async () => {
		const { data } = await handleSetupStripeOnboarding();
		if (!data?.onboardingSetup) throw new Error("There is no address of the onboarding page");
		const { url, returnUrl, refreshUrl } = data.onboardingSetup;
		if (navigation.isFocused())
			open(BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE, { url, returnUrl, refreshUrl });
	});
	const press = useStepAction(async () => {
		openPage.setHasFailed(false);
		if (!status.dataConsentAccepted) {
			await briskoPaymentsDataSharingConsentUpsert({ consented: true });
			confirm({ dataConsentAccepted: true });
		}
		await passTwoFactorGate(openPage.run);
	});
	return {
		handleSubmit: press.run,
		isLoading: press.isRunning || openPage.isRunning,
		error: press.hasFailed || openPage.hasFailed,
	};
}
