import { gql, type TypedDocumentNode } from "@apollo/client";
import { FormSection } from "./forms";
import type {
	AccountArrivalWindowSettingsQuery,
	AccountingCodesQuery,
	ExpenseCreateInitialDataQuery,
	ExpenseCreateInitialDataQueryVariables,
	InvoicesAndQuotesCountQuery,
	JobsCountQuery,
	QuoteTemplatesQuery,
	RequestSettingsQuery,
} from "./newWork.generated";

// The initial data of the forms for new work. The "+" button fetches it before they open.

export const JOBS_COUNT_QUERY: TypedDocumentNode<JobsCountQuery> = gql`
	query jobsCount {
		jobs {
			totalCount
		}
	}
`;

/** Leaves out invoices that were made during the onboarding. */
export const INVOICES_AND_QUOTES_COUNT_QUERY: TypedDocumentNode<InvoicesAndQuotesCountQuery> = gql`
	query invoicesAndQuotesCount {
		invoices(filter: { excludeOrigin: MODULAR_ONBOARDING_MOBILE }) {
			totalCount
		}
		quotes {
			totalCount
		}
	}
`;

export const ACCOUNT_ARRIVAL_WINDOW_SETTINGS: TypedDocumentNode<AccountArrivalWindowSettingsQuery> = gql`
	query accountArrivalWindowSettings {
		account {
			id
			arrivalWindowSettings {
				centered
				defaultDuration
				id
				showOnboarding
			}
		}
	}
`;

export const GET_QUOTE_TEMPLATES: TypedDocumentNode<QuoteTemplatesQuery> = gql`
	query quoteTemplates {
		quoteTemplates {
			nodes {
				id
				name
			}
		}
	}
`;

/** The business's form for new requests. */
export const REQUEST_SETTINGS_QUERY: TypedDocumentNode<RequestSettingsQuery> = gql`
	query RequestSettings {
		requestSettings {
			id
			forms(first: 1) {
				nodes {
					id
					name
					sections {
						nodes {
							...FormSection
						}
					}
				}
			}
		}
	}
	${FormSection}
`;

const ExpenseReimbursableUserFragment = gql`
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
		users(filter: { status: ACTIVATED }) @include(if: $canManageExpenses) {
			nodes {
				...ReimbursableUser
			}
		}
	}
	${ExpenseReimbursableUserFragment}
`;

/** A separate query, since the service returns no data at all without accounting codes, and expenses need none. */
export const ACCOUNTING_CODES_QUERY: TypedDocumentNode<AccountingCodesQuery> = gql`
	query AccountingCodes {
		accountingCodes {
			nodes {
				id
				code
			}
		}
	}
`;
