import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useUserContext } from "@/providers/User";
import type {
	BriskoPaymentsManagedAccountDocument,
	BriskoPaymentsManagedAccountQuery,
} from "./useBriskoPaymentsManagedAccountQuery.generated";

export const BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY: BriskoPaymentsManagedAccountDocument = gql`
	query BriskoPaymentsManagedAccount($isAccountOwner: Boolean!) {
		briskoPaymentsManagedAccount {
			acceptedTtpIosTos
			achSettlementDelayDays @include(if: $isAccountOwner)
			connectedAccountOriginPlatform @include(if: $isAccountOwner)
			pendingVerification @include(if: $isAccountOwner)
			chargesEnabled @include(if: $isAccountOwner)
			bankName @include(if: $isAccountOwner)
			bankLast4 @include(if: $isAccountOwner)
			payoutDelayDaysType @include(if: $isAccountOwner)
			payoutSchedule @include(if: $isAccountOwner) {
				delayDays
			}
			manualPayoutsEnabled @include(if: $isAccountOwner)
			globalPayoutsEnabled @include(if: $isAccountOwner)
		}
		moneyManagementAccount @include(if: $isAccountOwner) {
			id
			isPayoutAccount
		}
	}
`;

export type ManagedAccount = NonNullable<
	BriskoPaymentsManagedAccountQuery["briskoPaymentsManagedAccount"]
>;

/** The business's account at the card processor. Only the owner sees more than the terms. */
export function useBriskoPaymentsManagedAccountQuery({ skip = false } = {}) {
	const isAccountOwner = useUserContext().user.accountOwner ?? false;
	return useQuery(BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY, {
		variables: { isAccountOwner },
		fetchPolicy: "cache-and-network",
		skip,
	});
}
