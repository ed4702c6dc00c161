import { gql } from "@apollo/client";
import type { ClientAutomatedReviewDetailsDocument } from "./clientReviewQuery.generated";

/** Whether the client may be asked for a review now. */
export const CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY: ClientAutomatedReviewDetailsDocument = gql`
	query ClientAutomatedReviewDetails($clientId: EncodedId!) {
		clientAutomatedReviewDetails(clientId: $clientId) {
			sendRequestAvailable
			allowReviewRequests
		}
	}
`;
