import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ClientAutomatedReviewDetailsQuery,
	ClientAutomatedReviewDetailsQueryVariables,
} from "./queries.generated";

/** Whether the client may be asked for a review now. */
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
