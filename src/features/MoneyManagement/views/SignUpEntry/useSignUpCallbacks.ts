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
import { application } from "../../hooks/application";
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
	const [run, isLoading] = useOneAtATime((signUp: () => Promise<void>) => signUp());

	const tell = (error: unknown, tryAgain: () => void) => {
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
	const openProcessor = async (): Promise<void> => {
		const page = await handleSetupStripeOnboarding();
		// The owner may have left meanwhile.
		if (page && navigation.isFocused()) open(MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE, page);
	};

	const start = async (): Promise<void> => {
		const tryAgain = () => void run(start);
		try {
			// Stored first, since the app may be closed between the two requests, and nothing else opens the account.
			application.begin();
			await openProcessor();
		} catch (error) {
			if (isRefusal(error)) application.end();
			if (!handle2FAErrors(error, tryAgain)) tell(error, tryAgain);
			return;
		}
		// The account is opened while the owner reads the processor's page.
		void openMoneyAccount().catch(() => undefined);
	};
	const resume = async (): Promise<void> => {
		const tryAgain = () => void run(resume);
		try {
			if (shouldSkipStripeHostedOnboarding) open(MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE);
			else await openProcessor();
		} catch (error) {
			if (!handle2FAErrors(error, tryAgain)) tell(error, tryAgain);
		}
	};
	return { onStartSignUp: () => run(start), onResumeSignUp: () => run(resume), isLoading };
}
