import { gql } from "@apollo/client";
import { RequestDetailsFragment, RequestTitleFragment } from "@/graphql/documents";
import type {
	RequestEditSubmissionDocument,
	RequestTitleEditDocument,
} from "./editDocuments.generated";

/* Their answers update the request's screen before it is refetched. */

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
