import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { BankRefusal } from "../../hooks/BankRefusal";
import type { BriskoPaymentsManualConnectBankAccountDocument } from "./useBriskoPaymentsManualConnectBankAccountMutation.generated";

export const BRISKO_PAYMENTS_MANUAL_CONNECT_BANK_ACCOUNT_MUTATION: BriskoPaymentsManualConnectBankAccountDocument = gql`
	mutation briskoPaymentsManualConnectBankAccount(
		$input: BriskoPaymentsManualConnectBankAccountInput!
	) {
		briskoPaymentsManualConnectBankAccount(input: $input) {
			bankLast4
			bankName
			userErrors {
				message
				path
			}
		}
	}
`;

export function useBriskoPaymentsManualConnectBankAccountMutation() {
	const [connectBankAccount] = useMutation(BRISKO_PAYMENTS_MANUAL_CONNECT_BANK_ACCOUNT_MUTATION);
	/** Makes the token's account the payout account. Rejects unless the service confirms it. */
	const handleBriskoPaymentsManualConnectBankAccount = useCallback(
		async (bankToken: string) => {
			const { data } = await connectBankAccount({ variables: { input: { bankToken } } });
			const response = data?.briskoPaymentsManualConnectBankAccount;
			const userError = response?.userErrors[0];
			if (userError) {
				const needsTwoFactorCode = userError.path.some((segment) =>
					segment.startsWith("two_factor"),
				);
				throw new BankRefusal(userError.message, needsTwoFactorCode);
			}
			if (!response?.bankLast4) throw new Error("The bank account wasn't connected");
			return { bankName: response.bankName, bankLast4: response.bankLast4 };
		},
		[connectBankAccount],
	);
	return { handleBriskoPaymentsManualConnectBankAccount };
}
