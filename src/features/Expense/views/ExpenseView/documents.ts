import { gql } from "@apollo/client";
import type { ExpenseDetailsFragment, ExpenseDocument } from "./documents.generated";

export type Expense = ExpenseDetailsFragment;

export const EXPENSE_QUERY: ExpenseDocument = gql`
	query Expense($id: EncodedId!) {
		expense(id: $id) {
			...ExpenseDetails
		}
	}
	fragment ExpenseDetails on Expense {
		description
		title
		date
		id
		total
		reimbursableTo {
			id
			name {
				full
			}
		}
		linkedJob {
			id
			title
			client {
				id
				name
			}
			jobNumber
		}
		accountingCode {
			code
			id
		}
		receipt {
			url
			fileSize
			fileName
			contentType
			thumbnailUrl
		}
	}
`;
