import { gql } from "@apollo/client";
import { RequestViewFragment } from "@/graphql/documents";
import type {
	AssessmentCreateDocument,
	AssessmentDeleteDocument,
	AssessmentEditDocument,
	RequestEditJobFormsDocument,
} from "./assessmentDocuments.generated";

/*
 * Creating and editing return the whole request, since its screen shows the assessment and the resulting status. The
 * other mutations only return the fields that they change.
 */

export const ASSESSMENT_CREATE: AssessmentCreateDocument = gql`
	mutation AssessmentCreate(
		$id: EncodedId!
		$input: AssessmentCreateInput!
		$canViewRequestNotes: Boolean!
		$canViewJobs: Boolean!
		$canViewPricing: Boolean!
		$canViewQuotes: Boolean!
	) {
		data: assessmentCreate(requestId: $id, input: $input) {
			request {
				...RequestView
			}
			userErrors {
				path
				message
			}
		}
	}
	${RequestViewFragment}
`;

export const ASSESSMENT_EDIT: AssessmentEditDocument = gql`
	mutation AssessmentEdit(
		$id: EncodedId!
		$instructions: String
		$startAt: DateTimeAttributes
		$endAt: DateTimeAttributes
		$assignedUsers: [EncodedId!]
		$canViewRequestNotes: Boolean!
		$canViewJobs: Boolean!
		$canViewPricing: Boolean!
		$canViewQuotes: Boolean!
	) {
		data: assessmentEdit(
			assessmentId: $id
			instructions: $instructions
			startAt: $startAt
			endAt: $endAt
			assignedUsers: $assignedUsers
		) {
			request {
				...RequestView
			}
			userErrors {
				path
				message
			}
		}
	}
	${RequestViewFragment}
`;

export const REQUEST_EDIT_JOB_FORMS: RequestEditJobFormsDocument = gql`
	mutation RequestEditJobForms($requestId: EncodedId!, $input: FormAttachmentInput!) {
		data: requestEditJobForms(requestId: $requestId, input: $input) {
			request {
				id
				assessment {
					id
					jobForms {
						nodes {
							id
							name
						}
					}
				}
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export const ASSESSMENT_DELETE: AssessmentDeleteDocument = gql`
	mutation AssessmentDelete($assessmentId: EncodedId!) {
		data: assessmentDelete(assessmentId: $assessmentId) {
			deletedAssessment {
				__typename
				id
			}
			request {
				id
				requestStatus
				assessment {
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
