import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { BankRefusal } from "../../hooks/BankRefusal";
import type { ConnectPlaidBankAccountDocument } from "./useConnectPlaidBankAccount.generated";

export const CONNECT_PLAID_BANK_ACCOUNT_MUTATION: ConnectPlaidBankAccountDocument = gql`
	mutation ConnectPlaidBankAccount($publicToken: String!, $plaidAccountId: String!) {
		connectPlaidBankAccount(
			plaidLinkPublicKeyToken: $publicToken
			plaidAccountId: $plaidAccountId
		) {
			success
			bankMetadata {
				bankName
				last4
				payoutScheduleInDays
			}
			errors {
				message
			}
		}
	}
`;

export function useConnectPlaidBankAccount() {
	const [connectPlaidBankAccount] = useMutation(CONNECT_PLAID_BANK_ACCOUNT_MUTATION);
	/** Makes the chosen account the payout account. Rejects unless the service confirms it. */
	const connectBankAccount = useCallback(
		async (publicToken: string, plaidAccountId: string) => {
			const { data } = await connectPlaidBankAccount({
				variables: { publicToken, plaidAccountId },
			});
			const response = data?.connectPlaidBankAccount;
			if (response?.success === true) return response.bankMetadata;
			const refusalMessage = response?.errors[0]?.message;
			if (refusalMessage) throw new BankRefusal(refusalMessage);
			throw new Error("The bank account wasn't connected");
		},
		[connectPlaidBankAccount],
	);
	return { connectBankAccount };
}
