import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import type {
	ConnectPlaidBankAccountMutation,
	ConnectPlaidBankAccountMutationVariables,
} from "./useConnectPlaidBankAccount.generated";

export const CONNECT_PLAID_BANK_ACCOUNT_MUTATION: TypedDocumentNode<
	ConnectPlaidBankAccountMutation,
	ConnectPlaidBankAccountMutationVariables
> = gql`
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
	const [send] = useMutation(CONNECT_PLAID_BANK_ACCOUNT_MUTATION);
	/** Has the service send payouts to the bank account that was chosen. Fails unless it says that it will. */
	const connectBankAccount = useCallback(
		async (publicToken: string, plaidAccountId: string) => {
			const { data } = await send({ variables: { publicToken, plaidAccountId } });
			const answer = data?.connectPlaidBankAccount;
			if (answer?.success !== true)
				throw new Error(answer?.errors[0]?.message ?? "The bank account wasn't connected");
			return answer.bankMetadata;
		},
		[send],
	);
	return { connectBankAccount };
}
