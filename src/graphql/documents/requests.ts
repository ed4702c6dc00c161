/*
 * Builds the GraphQL documents for the request screen and for the changes made from it. Small
 * fragments are nested into larger ones until `RequestView` covers the whole screen; each template
 * appends the definitions of the fragments it spreads, because a spread without its definition
 * makes the operation invalid. Fields reached through several fragments are merged into one object
 * in the response. Fragments cannot declare variables, so the `$canView...` flags must come from
 * the operation that uses them. The mutations put their payload under the alias `data`, which
 * gives callers one result shape to handle.
 */
import { gql } from "@apollo/client";
import { ClientContactFragment, ClientPhonesFragment } from "./clients";
import { FormSection } from "./forms";
import { NoteFragment } from "./notes";
import { ClientActionItemFragment } from "./people";
import { HeaderAddressFragment, PropertyActionItemFragment } from "./places";
import type {
	AssessmentCompleteDocument,
	AssessmentCreateWaypointDocument,
	AssessmentUncompleteDocument,
	RequestArchiveDocument,
	RequestUnarchiveDocument,
} from "./requests.generated";
import {
	LineItemFragment,
	LineItemImageFragment,
	LinkedJobFragment,
	LinkedQuoteFragment,
} from "./workObjects";

export const RequestTitleFragment = gql`
	fragment RequestTitle on Request {
		id
		title
	}
`;

/**
 * `allDay` is fetched together with the two times so that a reader can tell whether the time of
 * day in them matters. `RequestHeader` spreads this fragment on the same assessment that
 * `RequestActions` selects.
 */
export const AssessmentScheduleDateDetailsFragment = gql`
	fragment AssessmentScheduleDateDetails on Assessment {
		id
		startAt
		endAt
		allDay
	}
`;

/**
 * People are selected by id alone, enough to compare them with a known user but not to show them.
 * Names of assigned users come from `RequestAssessment`, which merges into the same nodes when
 * both are spread in `RequestView`.
 */
export const AssessmentActionsFragment = gql`
	fragment AssessmentActions on Assessment {
		id
		assignedUsers {
			nodes {
				id
			}
		}
		bookingConfirmation {
			id
			createdAt
		}
		createdBy {
			id
		}
		jobForms {
			nodes {
				id
				name
			}
		}
	}
`;

export const RequestActionsFragment = gql`
	fragment RequestActions on Request {
		id
		client {
			id
		}
		property {
			id
		}
		assessment {
			...AssessmentActions
		}
		requestStatus
	}
	${AssessmentActionsFragment}
`;

/**
 * `assessment` is selected here and again in `RequestActions`. GraphQL merges both selections, so
 * the result has one assessment with its times, forms and assigned users. The same happens with
 * `client`, which ends up with `id` and `name`.
 */
export const RequestHeaderFragment = gql`
	fragment RequestHeader on Request {
		id
		client {
			id
			name
		}
		property {
			...HeaderAddress
		}
		assessment {
			...AssessmentScheduleDateDetails
		}
		createdAt
		requestStatus
		title
		...RequestActions
	}
	${HeaderAddressFragment}
	${AssessmentScheduleDateDetailsFragment}
	${RequestActionsFragment}
`;

export const RequestAssessmentFragment = gql`
	fragment RequestAssessment on Assessment {
		id
		title
		instructions
		isComplete
		startAt
		endAt
		allDay
		overrideOrder
		isDefaultTitle
		assignedUsers {
			nodes {
				id
				fullName
			}
		}
	}
`;

/**
 * Does not select the id of the request itself, only that of `requestDetails`; `RequestTab` adds
 * it. Keep an id beside this spread elsewhere too, since Apollo's cache by default needs it to
 * store the request as one entity.
 */
export const RequestDetailsFragment = gql`
	fragment RequestDetails on Request {
		requestDetails {
			source
			formId
			id
			form {
				id
				createdAt
				updatedAt
				name
				requiredFieldsCount
				sections {
					pageInfo {
						hasPreviousPage
						hasNextPage
					}
					totalCount
					nodes {
						...FormSection
					}
				}
			}
		}
	}
	${FormSection}
`;

/**
 * The inline fragments repeat the type `Request` only to carry a directive. With `$canViewQuotes`
 * false and `$canViewJobs` true, the response has `jobs` but no `quotes` key at all, so readers
 * must expect undefined and not an empty list.
 */
export const RequestOverviewCardFragment = gql`
	fragment RequestOverviewCard on Request {
		id
		client {
			...ClientActionItem
		}
		property {
			...PropertyActionItem
		}
		...RequestTitle
		... on Request @include(if: $canViewQuotes) {
			quotes {
				nodes {
					...LinkedQuote
				}
			}
		}
		... on Request @include(if: $canViewJobs) {
			jobs {
				nodes {
					...LinkedJob
				}
			}
		}
	}
	${ClientActionItemFragment}
	${PropertyActionItemFragment}
	${RequestTitleFragment}
	${LinkedQuoteFragment}
	${LinkedJobFragment}
`;

/**
 * `unitCost` is attached to the node and not to `lineItems`, so without `$canViewPricing` the
 * items still arrive, just without that field from this selection.
 */
export const RequestLineItemsFragment = gql`
	fragment RequestLineItems on Request {
		id
		lineItems {
			nodes {
				...LineItem
				image {
					...LineItemImage
				}
				unitCost @include(if: $canViewPricing)
			}
		}
	}
	${LineItemFragment}
	${LineItemImageFragment}
`;

export const RequestTabFragment = gql`
	fragment RequestTab on Request {
		id
		app {
			id
			name
			logoUrl
		}
		...RequestDetails
		...RequestOverviewCard
		assessment {
			...RequestAssessment
		}
		...RequestLineItems
	}
	${RequestDetailsFragment}
	${RequestOverviewCardFragment}
	${RequestAssessmentFragment}
	${RequestLineItemsFragment}
`;

/**
 * Line items without their costs. `RequestView` also contains `RequestLineItems`, which costs nothing: the service sends
 * a field once, however often it is requested.
 */
export const RequestLineItemFragment = gql`
	fragment RequestLineItem on Request {
		lineItems {
			nodes {
				...LineItem
				image {
					...LineItemImage
				}
			}
		}
	}
	${LineItemFragment}
	${LineItemImageFragment}
`;

/** The contacts who can get an on-my-way message. */
const RequestOmwContactsFragment = gql`
	fragment RequestOmwContacts on Request {
		client {
			firstName
			lastName
			name
			role
			isBillingContact
			contacts {
				nodes {
					...ClientContact
				}
			}
		}
		property {
			contacts {
				nodes {
					...ClientContact
				}
			}
		}
	}
	${ClientContactFragment}
`;

/**
 * All data of the request screen. The operation must declare `$canViewRequestNotes`, `$canViewQuotes`, `$canViewJobs`
 * and `$canViewPricing`, each a `Boolean!` from the user's permissions.
 */
export const RequestViewFragment = gql`
	fragment RequestView on Request {
		id
		assessment {
			id
		}
		client {
			id
			phones {
				...ClientPhones
			}
		}
		notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10)
			@include(if: $canViewRequestNotes) {
			nodes {
				...Note
			}
			totalCount
		}
		...RequestHeader
		...RequestTab
		...RequestOmwContacts
		...RequestLineItem
	}
	${ClientPhonesFragment}
	${NoteFragment}
	${RequestHeaderFragment}
	${RequestTabFragment}
	${RequestOmwContactsFragment}
	${RequestLineItemFragment}
`;

/* These mutations return the request's new status, which updates all screens without a refetch. */

export const ARCHIVE_REQUEST: RequestArchiveDocument = gql`
	mutation RequestArchive($requestId: EncodedId!) {
		data: requestArchive(requestId: $requestId) {
			request {
				requestStatus
				id
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/**
 * Refusals arrive in `userErrors` of a normal response, so a resolved mutation is not yet a
 * success. The `id` must stay next to `requestStatus`: Apollo's cache uses it to find the stored
 * request.
 */
export const UNARCHIVE_REQUEST: RequestUnarchiveDocument = gql`
	mutation RequestUnarchive($requestId: EncodedId!) {
		data: requestUnarchive(requestId: $requestId) {
			request {
				requestStatus
				id
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/**
 * Selects two entities, each with its id: the assessment for `isComplete` and its parent request
 * for `requestStatus`. Without the nested request, the cached request would keep its former
 * status.
 */
export const ASSESSMENT_COMPLETE: AssessmentCompleteDocument = gql`
	mutation AssessmentComplete($assessmentId: EncodedId!) {
		data: assessmentComplete(assessmentId: $assessmentId) {
			assessment {
				id
				isComplete
				request {
					requestStatus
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

export const ASSESSMENT_UNCOMPLETE: AssessmentUncompleteDocument = gql`
	mutation AssessmentUncomplete($assessmentId: EncodedId!) {
		data: assessmentUncomplete(assessmentId: $assessmentId) {
			assessment {
				id
				isComplete
				request {
					requestStatus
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

/**
 * Returns `userErrors` and no entity, so this response changes no cached assessment or request.
 */
export const ASSESSMENT_CREATE_WAYPOINT: AssessmentCreateWaypointDocument = gql`
	mutation AssessmentCreateWaypoint($assessmentId: EncodedId!, $input: AssessmentWaypointInput!) {
		data: assessmentCreateWaypoint(assessmentId: $assessmentId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;
