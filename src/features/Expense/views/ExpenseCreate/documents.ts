import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ExpenseCreateInitialDataQuery,
	ExpenseCreateInitialDataQueryVariables,
	ExpenseCreateMutation,
	ExpenseCreateMutationVariables,
	ReimbursableUserFragment,
} from "./documents.generated";

export const ExpenseReimbursableUserFragment: TypedDocumentNode<ReimbursableUserFragment> = gql`
	fragment ReimbursableUser on User {
		name {
			full
		}
		id
	}
`;

export const EXPENSE_CREATE_INITIAL_DATA: TypedDocumentNode<
	ExpenseCreateInitialDataQuery,
	ExpenseCreateInitialDataQueryVariables
> = gql`
	query ExpenseCreateInitialData($canManageExpenses: Boolean!) {
		accountingCodes {
			nodes {
				id
				code
			}
		}
		users(filter: { status: ACTIVATED }) @include(if: $canManageExpenses) {
			nodes {
				...ReimbursableUser
			}
		}
	}
	${ExpenseReimbursableUserFragment}
`;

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
