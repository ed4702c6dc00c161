import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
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

/** The service has refused the bank. `needsCode`: the user must pass two-factor authentication again. */
export class BankRefused extends Error {
	constructor(
		message: string,
		readonly needsCode: boolean,
	) {
		super(message);
	}
}

export function useBriskoPaymentsManualConnectBankAccountMutation() {
	const [send] = useMutation(BRISKO_PAYMENTS_MANUAL_CONNECT_BANK_ACCOUNT_MUTATION);
	/** Makes the token's account the payout account. Rejects unless the service confirms it. */
	const handleBriskoPaymentsManualConnectBankAccount = useCallback(
		async (bankToken: string) => {
			const { data } = await send({ variables: { input: { bankToken } } });
			const answer = data?.briskoPaymentsManualConnectBankAccount;
			const refusal = answer?.userErrors[0];
			if (refusal)
				throw new BankRefused(
					refusal.message,
					refusal.path.some((part) => /^two_factor/.test(part)),
				);
			if (!answer?.bankLast4) throw new Error("The bank account wasn't connected");
			return { bankName: answer.bankName, bankLast4: answer.bankLast4 };
		},
		[send],
	);
	return { handleBriskoPaymentsManualConnectBankAccount };
}
