import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { submitChange } from "@/graphql/submit";
import type {
	MoneyManagementAccountUpdateDocument,
	MoneyManagementAccountUpdateMutationVariables,
} from "./useUpdateMoneyManagementAccount.generated";

export type AccountUpdate = MoneyManagementAccountUpdateMutationVariables["input"];

const UPDATE_MONEY_MANAGEMENT_ACCOUNT: MoneyManagementAccountUpdateDocument = gql`
	mutation MoneyManagementAccountUpdate($input: AccountUpdateInput!) {
		data: moneyManagementAccountUpdate(input: $input) {
			account {
				id
				businessNameOnCard
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/** Rejects with a `FormSubmitError`. */
export function useUpdateMoneyManagementAccount() {
	const [updateAccount, { loading }] = useMutation(UPDATE_MONEY_MANAGEMENT_ACCOUNT);
	return {
		handleUpdateAccount: (input: AccountUpdate) =>
			submitChange("money account", updateAccount, { input }),
		loading,
	};
}
