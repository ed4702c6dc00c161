import { gql } from "@apollo/client";
import { RequestDetailsFragment, RequestTitleFragment } from "@/graphql/documents";
import type {
	RequestDeleteDocument,
	RequestEditSubmissionDocument,
	RequestTitleEditDocument,
} from "./editDocuments.generated";

/* Their responses update the request's screen before it is refetched. */

export const REQUEST_TITLE_EDIT: RequestTitleEditDocument = gql`
	mutation RequestTitleEdit($id: EncodedId!, $title: String) {
		data: requestEditTitle(requestId: $id, title: $title) {
			request {
				...RequestTitle
			}
			userErrors {
				path
				message
			}
		}
	}
	${RequestTitleFragment}
`;

export const REQUEST_EDIT_SUBMISSION: RequestEditSubmissionDocument = gql`
	mutation RequestEditSubmission($id: EncodedId!, $input: RequestSubmissionInput!) {
		data: requestEditSubmission(requestId: $id, input: $input) {
			request {
				id
				...RequestDetails
			}
			userErrors {
				path
				message
			}
		}
	}
	${RequestDetailsFragment}
`;

export const REQUEST_DELETE: RequestDeleteDocument = gql`
	mutation RequestDelete($requestId: EncodedId!) {
		data: requestDelete(requestId: $requestId) {
			deletedRequest {
				__typename
				id
				assessment {
					__typename
					id
				}
			}
			userErrors {
				path
				message
			}
		}
	}
`;
