import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useRunWhenFocused } from "@/hooks/useRunWhenFocused";
import {
	MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE,
	MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE,
	navigateBack,
	open,
	type ParamsOf,
} from "@/navigation/routes";
import { useMoneyManagementSetupStripeOnboardingMutation } from "../../hooks/useMoneyManagementSetupStripeOnboardingMutation";
import { useOpenMoneyAccount } from "../../hooks/useOpenMoneyAccount";
import type { UpdateBriskoPaymentsManagedAccountCachedDataDocument } from "./useOnboardingLinks.generated";

const BRISKO_PAYMENTS_MANAGED_ACCOUNT_CACHED_DATA: UpdateBriskoPaymentsManagedAccountCachedDataDocument = gql`
	mutation UpdateBriskoPaymentsManagedAccountCachedData {
		data: updateBriskoPaymentsManagedAccountCachedData {
			managedAccount {
				id
				capabilities
				informationDueLater
				informationDueNow
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/**
 * The processor's pages open `returnUrl` when the owner has finished, and `refreshUrl` when the link has
 * expired. Neither is loaded: the first continues the application, the second requests a new page.
 */
export function useOnboardingLinks({
	returnUrl,
	refreshUrl,
}: Partial<ParamsOf<"MoneyManagementStripeHostedWebview">>) {
	const navigation = useNavigation();
	const runWhenFocused = useRunWhenFocused();
	const [hasFailed, setHasFailed] = useState(false);
	const [refreshCachedData] = useMutation(BRISKO_PAYMENTS_MANAGED_ACCOUNT_CACHED_DATA);
	const openMoneyAccount = useOpenMoneyAccount();
	const { handleSetupStripeOnboarding } = useMoneyManagementSetupStripeOnboardingMutation();

	const continueApplication = async () => {
		await apolloFormSubmitPromise(refreshCachedData);
		const { onboardingChecks: checks } = await openMoneyAccount();
		await new Promise<void>(runWhenFocused);
		const isConfirmationDue =
			checks.shouldSkipStripeHostedOnboarding &&
			!checks.shouldSkipCardConfirmation &&
			!checks.isInPendingState &&
			!checks.isInFailedState;
		if (isConfirmationDue) open(MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE);
		else navigateBack();
	};
	const openNewPage = async () => {
		const page = await handleSetupStripeOnboarding();
		if (page && navigation.isFocused()) open(MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE, page);
	};
	// If this fails, the page stays, and its last button tries again.
	const [followLink] = useOneAtATime(async (isReturn: boolean) => {
		if (isReturn && !navigation.isFocused()) return;
		setHasFailed(false);
		try {
			if (isReturn) await continueApplication();
			else await openNewPage();
		} catch {
			setHasFailed(true);
		}
	});

	const mayOpen = useCallback(
		(address: string) => {
			const isReturn = Boolean(returnUrl && address.includes(returnUrl));
			const isRefresh = Boolean(refreshUrl && address.includes(refreshUrl));
			if (!isReturn && !isRefresh) return true;
			void followLink(isReturn);
			return false;
		},
		[returnUrl, refreshUrl, followLink],
	);
	return { mayOpen, hasFailed };
}
