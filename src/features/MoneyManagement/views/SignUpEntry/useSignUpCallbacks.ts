import { useNavigation } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { isRefusal } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import {
	MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE,
	MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE,
	open,
} from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { isNetworkFailure } from "@/utils/network";
import { useMoneyManagementContext } from "../../context";
import { moneyApplication } from "../../hooks/moneyApplication";
import { useMakeHandle2FAErrors } from "../../hooks/useMakeHandle2FAErrors";
import { useMoneyManagementSetupStripeOnboardingMutation } from "../../hooks/useMoneyManagementSetupStripeOnboardingMutation";
import { useOpenMoneyAccount } from "../../hooks/useOpenMoneyAccount";
import { messages } from "./messages";

/** Starts or resumes the application. Never rejects: errors are shown in an alert. */
export function useSignUpCallbacks() {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const { shouldSkipStripeHostedOnboarding } = useMoneyManagementContext().onboardingChecks;
	const { handleSetupStripeOnboarding } = useMoneyManagementSetupStripeOnboardingMutation();
	const openMoneyAccount = useOpenMoneyAccount();
	const handle2FAErrors = useMakeHandle2FAErrors();
	// Shared by the button and the alert's "Try again": one request runs at a time.
	const [runSignUp, isLoading] = useOneAtATime((signUp: () => Promise<void>) => signUp());

	const alertAboutError = (error: unknown, tryAgain: () => void) => {
		const isOffline = isNetworkFailure((error as Error | undefined)?.cause);
		alerts.alert(
			formatMessage(isOffline ? messages.networkErrorHeader : messages.errorHeader),
			formatMessage(isOffline ? messages.networkErrorMessage : messages.errorMessage),
			[
				{ text: formatMessage(messages.dismissLabel), style: "cancel" },
				{ text: formatMessage(messages.tryAgainLabel), onPress: tryAgain },
			],
		);
	};
	const openProcessorPage = async (): Promise<void> => {
		const page = await handleSetupStripeOnboarding();
		// The owner may have left meanwhile.
		if (page && navigation.isFocused()) open(MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE, page);
	};

	const startSignUp = async (): Promise<void> => {
		const tryAgain = () => void runSignUp(startSignUp);
		try {
			// Stored first, since the app may be closed between the two requests, and nothing else opens the account.
			moneyApplication.begin();
			await openProcessorPage();
		} catch (error) {
			if (isRefusal(error)) moneyApplication.end();
			if (!handle2FAErrors(error, tryAgain)) alertAboutError(error, tryAgain);
			return;
		}
		// The account is opened while the owner reads the processor's page.
		void openMoneyAccount().catch(() => undefined);
	};
	const resumeSignUp = async (): Promise<void> => {
		const tryAgain = () => void runSignUp(resumeSignUp);
		try {
			if (shouldSkipStripeHostedOnboarding) open(MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE);
			else await openProcessorPage();
		} catch (error) {
			if (!handle2FAErrors(error, tryAgain)) alertAboutError(error, tryAgain);
		}
	};
	return {
		onStartSignUp: () => runSignUp(startSignUp),
		onResumeSignUp: () => runSignUp(resumeSignUp),
		isLoading,
	};
}
