/*
 * Defines the GraphQL operations that load and save a visit's form and list the forms a job can
 * have. Fragments nest from file to question, group, section and submission, and each template
 * interpolates the fragments it spreads, because an operation is valid only with their
 * definitions. The query and the save mutation select the same submission details, so a saved form
 * comes back in the shape it was loaded in. Both job queries share the account fragment.
 */
import { gql } from "@apollo/client";
import type {
	JobCreateJobFormSelectDocument,
	JobEditJobFormSelectDocument,
	VisitFormSubmissionDocument,
	VisitFormSubmissionSaveDocument,
} from "./forms.generated";

/**
 * Shared by attachments and signatures; FormItem interpolates it once for both spreads.
 */
const FileFragment = gql`
	fragment File on File {
		key
		fileName
		contentType
		fileSize
		thumbnailUrl
		url
	}
`;

/** A question with its answer. Answers of different types need different aliases. */
export const FormItem = gql`
	fragment FormItem on FormQuestionInterface {
		key
		label
		sortOrder
		type
		isRequired
		__typename
		mappings {
			objectName
			fieldName
		}
		style {
			inline
			answerFormat
			hideLabelOnEdit
		}
		reportableAnswer {
			value
		}
		... on FormDateInput {
			dateAnswer
		}
		... on FormMultipleChoice {
			options {
				nodes {
					label
					value
				}
			}
			answer
		}
		... on FormTextInput {
			answer
		}
		... on FormNumber {
			numberAnswer: answer
		}
		... on FormAttachmentsInput {
			key
			attachmentLimit
			attachments {
				totalCount
				nodes {
					id
					file {
						...File
					}
				}
			}
		}
		... on FormAutocompleteInput {
			autocompleteAnswer: answer
		}
		... on FormSignatureInput {
			signature {
				id
				file {
					...File
				}
			}
		}
	}
	${FileFragment}
`;

/**
 * The items are requested without paging arguments or cursors, so pageInfo and totalCount can only
 * reveal that questions are missing, not fetch them.
 */
export const FormItemGroup = gql`
	fragment FormItemGroup on FormItemGroup {
		key
		label
		sortOrder
		style {
			answerSeparators
			hideLabelOnEdit
		}
		items {
			pageInfo {
				hasPreviousPage
				hasNextPage
			}
			totalCount
			nodes {
				...FormItem
			}
		}
	}
	${FormItem}
`;

/** Single questions and groups of questions. */
export const FormSection = gql`
	fragment FormSection on FormSection {
		key
		label
		sortOrder
		items {
			pageInfo {
				hasPreviousPage
				hasNextPage
			}
			totalCount
			nodes {
				...FormItem
			}
		}
		itemGroups {
			pageInfo {
				hasPreviousPage
				hasNextPage
			}
			totalCount
			nodes {
				...FormItemGroup
			}
		}
	}
	${FormItem}
	${FormItemGroup}
`;

/**
 * Used for account and job lists alike, so entries can be matched by id.
 */
export const JobFormFragment = gql`
	fragment Forms on Form {
		id
		name
	}
`;

/**
 * Selecting the job's id lets Apollo's cache merge these forms into the same job.
 */
const JobFormOnJobFragment = gql`
	fragment JobFormOnJob on Job {
		id
		forms {
			nodes {
				...Forms
			}
		}
	}
	${JobFormFragment}
`;

/**
 * An operation that spreads this must declare $canViewJobForms. When it is false, both lists are
 * absent from the response rather than empty, while enabled still arrives.
 */
export const AccountJobFormsFragment = gql`
	fragment AccountJobForms on Account {
		id
		jobFormsSettings {
			id
			enabled
			defaultForms @include(if: $canViewJobForms) {
				nodes {
					...Forms
				}
			}
			forms @include(if: $canViewJobForms) {
				nodes {
					...Forms
				}
			}
		}
	}
	${JobFormFragment}
`;

/** The state of a visit's form. The visit's query has the same fields, so that the form opens offline too. */
export const SubmissionStateFragment = gql`
	fragment SubmissionState on Submission {
		id
		formId
		formAttachmentId
		createdAt
		updatedAt
		unansweredRequiredFieldsCount
		lastUpdatedBy {
			id
			name {
				full
			}
		}
		sentBy {
			id
			name {
				full
			}
		}
		sentOn
		form {
			id
			name
			createdAt
			requiredFieldsCount
		}
	}
`;

/** A form as it was filled in on a visit. */
const SubmissionFragment = gql`
	fragment SubmissionDetails on Submission {
		...SubmissionState
		form {
			sections {
				nodes {
					...FormSection
				}
			}
		}
	}
	${SubmissionStateFragment}
	${FormSection}
`;

/**
 * Two fragments select form; GraphQL merges them, so one form object holds both
 * requiredFieldsCount and sections.
 */
export const VISIT_FORM_SUBMISSION: VisitFormSubmissionDocument = gql`
	query VisitFormSubmission($formId: EncodedId!, $visitId: EncodedId!) {
		visitFormSubmission(formId: $formId, visitId: $visitId) {
			...SubmissionDetails
		}
	}
	${SubmissionFragment}
`;

/** Changes the given answers and no others. */
export const VISIT_FORM_SUBMISSION_SAVE: VisitFormSubmissionSaveDocument = gql`
	mutation VisitFormSubmissionSave(
		$visitId: EncodedId!
		$formId: EncodedId!
		$items: [FormSubmissionItemInput!]!
	) {
		data: visitFormSubmissionSave(visitId: $visitId, formId: $formId, items: $items) {
			submission {
				...SubmissionDetails
			}
			userErrors {
				path
				message
			}
		}
	}
	${SubmissionFragment}
`;

/** The forms that a job can have, and those that it has. */
export const JOB_EDIT_JOB_FORM_SELECT_QUERY: JobEditJobFormSelectDocument = gql`
	query JobEditJobFormSelect($jobId: EncodedId!, $canViewJobForms: Boolean!) {
		account {
			...AccountJobForms
		}
		job(id: $jobId) {
			...JobFormOnJob
		}
	}
	${AccountJobFormsFragment}
	${JobFormOnJobFragment}
`;

/**
 * Takes no job id, as only account data is read; the selection equals the account part of the edit
 * query.
 */
export const JOB_CREATE_JOB_FORM_SELECT_QUERY: JobCreateJobFormSelectDocument = gql`
	query JobCreateJobFormSelect($canViewJobForms: Boolean!) {
		account {
			...AccountJobForms
		}
	}
	${AccountJobFormsFragment}
`;
