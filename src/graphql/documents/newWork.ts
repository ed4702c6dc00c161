import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AccountArrivalWindowSettingsQuery,
	AccountArrivalWindowSettingsQueryVariables,
	InvoicesAndQuotesCountQuery,
	InvoicesAndQuotesCountQueryVariables,
	JobsCountQuery,
	JobsCountQueryVariables,
} from "./newWork.generated";

// What the forms for new work begin with. The "+" asks for it before they open.

export const JOBS_COUNT_QUERY: TypedDocumentNode<JobsCountQuery, JobsCountQueryVariables> = gql`
	query jobsCount {
		jobs {
			totalCount
		}
	}
`;

/** Without the invoices that a new business makes to try the app. */
export const INVOICES_AND_QUOTES_COUNT_QUERY: TypedDocumentNode<
	InvoicesAndQuotesCountQuery,
	InvoicesAndQuotesCountQueryVariables
> = gql`
	query invoicesAndQuotesCount {
		invoices(filter: { excludeOrigin: MODULAR_ONBOARDING_MOBILE }) {
			totalCount
		}
		quotes {
			totalCount
		}
	}
`;

export const ACCOUNT_ARRIVAL_WINDOW_SETTINGS: TypedDocumentNode<
	AccountArrivalWindowSettingsQuery,
	AccountArrivalWindowSettingsQueryVariables
> = gql`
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
