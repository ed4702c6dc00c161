import { gql } from "@apollo/client";
import { ClientPhonesFragment } from "./clients";
import { JobFormFragment } from "./forms";
import { NoteFragment } from "./notes";
import { AssignedUsersFragment, ClientActionItemFragment } from "./people";
import { PropertyActionItemFragment, PropertyAddressFragment } from "./places";
import { timeSheetEntryResult } from "./timeSheets";
import { LineItemFragment } from "./workObjects";

/**
 * The whole visit screen. An operation that spreads it declares what the person may see as `$canView…`,
 * the `$lineItemQuantityFilter`, and whether it fetches ahead (`$isPrefetch`), also for the forms
 * (`$isJobFormPrefetchEnabled`).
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
		createdBy @skip(if: $isPrefetch) {
			id
			name {
				full
			}
		}
		arrivalWindow {
			id
			startAt
			duration
			centeredOnStartTime
		}
		visitClient: client {
			...ClientActionItem
			phones @include(if: $canViewClients) {
				...ClientPhones
			}
		}
		visitProperty: property {
			name
			...PropertyAddress
			...PropertyActionItem
		}
		assignedUsers {
			...AssignedUsers
		}
		job @include(if: $canViewJobs) {
			id
			title
			jobNumber
			jobStatus
			quote @include(if: $canViewJobQuote) {
				id
			}
		}
		invoice @include(if: $canViewInvoices) {
			id
		}
		lineItems(filter: $lineItemQuantityFilter) {
			nodes {
				...LineItem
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
		jobForms @include(if: $isJobFormPrefetchEnabled) {
			nodes {
				...Forms
			}
		}
		jobFormSubmissions @include(if: $isJobFormPrefetchEnabled) {
			nodes {
				id
				formId
				lastUpdatedBy {
					id
				}
				form {
					id
					name
				}
			}
		}
	}
	${ClientActionItemFragment}
	${ClientPhonesFragment}
	${PropertyAddressFragment}
	${PropertyActionItemFragment}
	${AssignedUsersFragment}
	${LineItemFragment}
	${timeSheetEntryResult}
	${NoteFragment}
	${JobFormFragment}
`;
