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
	const { refetchOnce } = useSetUpRefreshContext();
	const { navigateToNextStep } = useBriskoPaymentsSetUpNavigationController(useSetUpContext());
	const latest = useLatest(originOf(params));
	const onConnectSuccess = useCallback(
		async (bank?: ConnectedBank): Promise<void> => {
			// Shows the bank's name on the next screen at once.
			cache.updateQuery(
				{ query: BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY, variables: { isAccountOwner: true } },
				(known) =>
					known?.briskoPaymentsManagedAccount && bank?.bankLast4
						? {
								...known,
								briskoPaymentsManagedAccount: { ...known.briskoPaymentsManagedAccount, ...bank },
							}
						: undefined,
			);
			await navigateToNextStep({ bankAccountConnected: true });
			void refetchOnce();
			if (latest.current.fromPayoutAccountManagement)
				showToast({
					message: formatMessage(messages.payoutAccountConnected),
					bottomTabsVisible:
						latest.current.fromPayoutAccountManagementReturnToScreen === HOME_ROUTE,
				});
		},
		[cache, navigateToNextStep, refetchOnce, formatMessage],
	);
	return { onConnectSuccess };
}
