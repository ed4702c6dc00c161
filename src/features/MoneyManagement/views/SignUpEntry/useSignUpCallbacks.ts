import { useIntl } from "react-intl";
import {
	MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE,
	MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE,
	open,
} from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { useMoneyManagementContext } from "../../context";
import { useMakeHandle2FAErrors } from "../../hooks/useMakeHandle2FAErrors";
import { useMoneyManagementSetupStripeOnboardingMutation } from "../../hooks/useMoneyManagementSetupStripeOnboardingMutation";
import { useOpenMoneyAccount } from "../../hooks/useOpenMoneyAccount";
import { messages } from "./messages";

/** The two ways into the application. Neither fails: what goes wrong is told in an alert. */
export function useSignUpCallbacks() {
	const { formatMessage } = useIntl();
	const { shouldSkipStripeHostedOnboarding } = useMoneyManagementContext().onboardingChecks;
	const { handleSetupStripeOnboarding } = useMoneyManagementSetupStripeOnboardingMutation();
	const openMoneyAccount = useOpenMoneyAccount();
	const handle2FAErrors = useMakeHandle2FAErrors();

	const tell = (error: unknown, tryAgain: () => void) => {
		const isOffline =
			(error as Partial<FormSubmitError> | undefined)?.errorType ===
			FormSubmitErrorType.NetworkError;
		alerts.alert(
			formatMessage(isOffline ? messages.networkErrorHeader : messages.errorHeader),
			formatMessage(isOffline ? messages.networkErrorMessage : messages.errorMessage),
			[
				{ text: formatMessage(messages.dismissLabel), style: "cancel" },
				{ text: formatMessage(messages.tryAgainLabel), onPress: tryAgain },
			],
		);
	};
	/** Opens the processor's page; says whether that is on its way. */
	const openProcessor = async (tryAgain: () => void): Promise<boolean> => {
		try {
			const page = await handleSetupStripeOnboarding();
			if (page) open(MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE, page);
			return true;
		} catch (error) {
			if (!handle2FAErrors(error, tryAgain)) tell(error, tryAgain);
			return false;
		}
	};

	const onStartSignUp = async (): Promise<void> => {
		// The account is opened while the owner reads the processor's page.
		if (await openProcessor(() => void onStartSignUp()))
			void openMoneyAccount().catch(() => undefined);
	};
	const onResumeSignUp = async (): Promise<void> => {
		if (shouldSkipStripeHostedOnboarding) open(MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE);
		else await openProcessor(() => void onResumeSignUp());
	};
	return { onStartSignUp, onResumeSignUp };
}
