import { gql } from "@apollo/client";
import { ClientContactFragment, ClientPhonesFragment } from "./clients";
import { CustomFieldFragment } from "./customFields";
import { FormSection, JobFormFragment, SubmissionStateFragment } from "./forms";
import { NoteFragment } from "./notes";
import { AssignedUsersFragment, ClientActionItemFragment } from "./people";
import { PropertyActionItemFragment, PropertyAddressFragment } from "./places";
import { timeSheetEntryResult } from "./timeSheets";
import { FINANCED_FRAGMENT, LineItemFragment, LineItemImageFragment } from "./workObjects";

/** The forms of a visit, with their answers, so that they can also be filled in offline. */
export const VisitJobFormsFragment = gql`
	fragment VisitJobForms on Visit {
		jobForms {
			nodes {
				...Forms
				requiredFieldsCount
				sections @include(if: $isJobFormPrefetchEnabled) {
					nodes {
						...FormSection
					}
				}
			}
		}
		jobFormSubmissions {
			nodes {
				...SubmissionState
				form {
					sections @include(if: $isJobFormPrefetchEnabled) {
						nodes {
							...FormSection
						}
					}
				}
			}
		}
	}
	${JobFormFragment}
	${FormSection}
	${SubmissionStateFragment}
`;

/**
 * All data of the visit screen. A prefetched visit opens offline, so the prefetch must use the same variables as the
 * screen: those of `useVisitQueryPermissions`.
 */
export const VisitDetailsFragment = gql`
	fragment VisitDetails on Visit {
		id
		title
		instructions
		isComplete
		completedAt
		visitStatus
		startAt
		endAt
		allDay
		actionsUponComplete
		incompleteJobFormsCount @include(if: $canViewJobForms)
		arrivalWindow {
			id
			startAt
			duration
			centeredOnStartTime
		}
		visitClient: client {
			...ClientActionItem
			role
			isBillingContact
			phones @include(if: $canViewClients) {
				...ClientPhones
			}
			contacts @include(if: $canViewClients) {
				nodes {
					...ClientContact
				}
			}
		}
		visitProperty: property {
			name
			...PropertyAddress
			...PropertyActionItem
			contacts @include(if: $canViewClients) {
				nodes {
					...ClientContact
				}
			}
		}
		assignedUsers {
			...AssignedUsers
		}
		job @include(if: $canViewJobs) {
			id
			title
			jobNumber
			jobStatus
			completedAt
			jobType
			billingType
			customFields {
				...CustomField
			}
			quote @include(if: $canViewJobQuote) {
				id
				consumerFinancing {
					...FinancedFragment
				}
			}
		}
		invoice @include(if: $canViewInvoices) {
			id
		}
		lineItems(filter: $lineItemQuantityFilter) {
			nodes {
				...LineItem
				image {
					...LineItemImage
				}
			}
		}
		timeSheetEntries {
			nodes {
				...timeSheetEntryResult
			}
		}
		notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10)
			@include(if: $canViewJobNotes) {
			nodes {
				...Note
			}
			totalCount
		}
		...VisitJobForms @include(if: $canViewJobForms)
	}
	${ClientActionItemFragment}
	${ClientPhonesFragment}
	${ClientContactFragment}
	${CustomFieldFragment}
	${FINANCED_FRAGMENT}
	${PropertyAddressFragment}
	${PropertyActionItemFragment}
	${AssignedUsersFragment}
	${LineItemFragment}
	${LineItemImageFragment}
	${timeSheetEntryResult}
	${NoteFragment}
	${VisitJobFormsFragment}
`;
