import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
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

/** The service has refused a bank. The message is written for users. */
export class BankRefusal extends Error {}

export function useConnectPlaidBankAccount() {
	const [send] = useMutation(CONNECT_PLAID_BANK_ACCOUNT_MUTATION);
	/** Makes the chosen account the payout account. Rejects unless the service confirms it. */
	const connectBankAccount = useCallback(
		async (publicToken: string, plaidAccountId: string) => {
			const { data } = await send({ variables: { publicToken, plaidAccountId } });
			const answer = data?.connectPlaidBankAccount;
			const reason = answer?.errors[0]?.message;
			if (answer?.success !== true && reason) throw new BankRefusal(reason);
			if (answer?.success !== true) throw new Error("The bank account wasn't connected");
			return answer.bankMetadata;
		},
		[send],
	);
	return { connectBankAccount };
}
