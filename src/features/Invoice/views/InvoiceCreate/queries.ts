import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ClientAutomatedReviewDetailsQuery,
	ClientAutomatedReviewDetailsQueryVariables,
	InvoicesAndQuotesCountQuery,
	InvoicesAndQuotesCountQueryVariables,
} from "./queries.generated";

/** Whether a client may be asked for a review now. */
export const CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY: TypedDocumentNode<
	ClientAutomatedReviewDetailsQuery,
	ClientAutomatedReviewDetailsQueryVariables
> = gql`
	query ClientAutomatedReviewDetails($clientId: EncodedId!) {
		clientAutomatedReviewDetails(clientId: $clientId) {
			sendRequestAvailable
			allowReviewRequests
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
