import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ExpenseCreateMutation, ExpenseCreateMutationVariables } from "./documents.generated";

export const EXPENSE_CREATE_MUTATION: TypedDocumentNode<
	ExpenseCreateMutation,
	ExpenseCreateMutationVariables
> = gql`
	mutation ExpenseCreate($input: ExpenseCreateInput!) {
		data: expenseCreate(input: $input) {
			expense {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;
