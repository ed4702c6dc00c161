import { gql } from "@apollo/client";
import type { ExpenseCreateDocument } from "./documents.generated";

export const EXPENSE_CREATE_MUTATION: ExpenseCreateDocument = gql`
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
