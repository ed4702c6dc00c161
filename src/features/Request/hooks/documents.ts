import { gql } from "@apollo/client";
import { RequestViewFragment } from "@/graphql/documents";
import type { AssessmentRequestDocument, RequestDocument } from "./documents.generated";

export const REQUEST_QUERY: RequestDocument = gql`
	query Request(
		$requestId: EncodedId!
		$canViewRequestNotes: Boolean!
		$canViewJobs: Boolean!
		$canViewPricing: Boolean!
		$canViewQuotes: Boolean!
		$isTakenOver: Boolean = false
	) {
		request(id: $requestId) {
			...RequestView
			# For a quote or a job that is made from it.
			allLineItems: lineItems @whole @include(if: $isTakenOver) {
				nodes {
					...LineItem
					image {
						...LineItemImage
					}
					unitCost @include(if: $canViewPricing)
				}
			}
		}
		bookingConfirmationFeature {
			id
			enabled
		}
	}
	${RequestViewFragment}
`;

export const ASSESSMENT_QUERY: AssessmentRequestDocument = gql`
	query AssessmentRequest($assessmentId: EncodedId!) {
		assessment(id: $assessmentId) {
			id
			request {
				id
			}
		}
	}
`;
