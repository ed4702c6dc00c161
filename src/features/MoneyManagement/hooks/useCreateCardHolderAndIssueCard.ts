import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type {
	MoneyManagementCreateCardHolderAndIssueCardDocument,
	MoneyManagementCreateCardHolderAndIssueCardMutationVariables,
} from "./useCreateCardHolderAndIssueCard.generated";

export type NewCard = MoneyManagementCreateCardHolderAndIssueCardMutationVariables["input"];

const CREATE_CARD_HOLDER_AND_ISSUE_CARD: MoneyManagementCreateCardHolderAndIssueCardDocument = gql`
	mutation MoneyManagementCreateCardHolderAndIssueCard(
		$input: CreateCardHolderAndIssueCardInput!
	) {
		data: moneyManagementCreateCardHolderAndIssueCard(input: $input) {
			userErrors {
				message
				path
			}
		}
	}
`;

/** Each call ships a card, so it must go through `useSaveOnce`. Rejects with a `FormSubmitError`. */
export function useCreateCardHolderAndIssueCard() {
	const [createCard, { loading, error }] = useMutation(CREATE_CARD_HOLDER_AND_ISSUE_CARD);
	return {
		handleCreateCardHolderAndIssueCard: (input: NewCard) =>
			apolloFormSubmitPromise(() => createCard({ variables: { input } })),
		loading,
		error,
	};
}
