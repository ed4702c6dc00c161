import { useApolloClient } from "@apollo/client/react";
import { useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { HOME_ROUTE } from "@/navigation/routes";
import { showToast } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { useSetUpContext, useSetUpRefreshContext } from "../context";
import { originOf, useBriskoPaymentsSetUpNavigationController } from "../navigation";
import { messages } from "./messages";
import { BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY } from "./useBriskoPaymentsManagedAccountQuery";

export interface ConnectedBank {
	bankName?: string | null;
	bankLast4?: string | null;
}

/** Returns what to call when a bank has been connected, by whatever means. */
export function useNavigateOnConnectBankAccountSuccess() {
	const { formatMessage } = useIntl();
	const { cache } = useApolloClient();
	const { params } = useRoute();
	const setUpStatus = useSetUpContext();
	const { refetchOnce } = useSetUpRefreshContext();
	const { navigateToNextStep } = useBriskoPaymentsSetUpNavigationController(setUpStatus);
	const latestOriginRef = useLatest(originOf(params));

	/** Shows the bank's name on the next screen at once. */
	const cacheBank = useCallback(
		(bank: ConnectedBank) =>
			cache.updateQuery(
				{ query: BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY, variables: { isAccountOwner: true } },
				(cachedData) => {
					if (!cachedData?.briskoPaymentsManagedAccount) return undefined;
					return {
						...cachedData,
						briskoPaymentsManagedAccount: { ...cachedData.briskoPaymentsManagedAccount, ...bank },
					};
				},
			),
		[cache],
	);
	const onConnectSuccess = useCallback(
		async (bank?: ConnectedBank): Promise<void> => {
			if (bank?.bankLast4) cacheBank(bank);
			await navigateToNextStep({ bankAccountConnected: true });
			void refetchOnce();
			const { fromPayoutAccountManagement, fromPayoutAccountManagementReturnToScreen } =
				latestOriginRef.current;
			if (fromPayoutAccountManagement)
				showToast({
					message: formatMessage(messages.payoutAccountConnected),
					bottomTabsVisible: fromPayoutAccountManagementReturnToScreen === HOME_ROUTE,
				});
		},
		[cacheBank, navigateToNextStep, refetchOnce, formatMessage],
	);
	return { onConnectSuccess };
}
