/*
 * Defines the schedule query, which fetches four kinds of items at once, and the subscription that
 * reports changes to the schedule. Each kind has its own fragment with aliases for client and
 * property, and the query spreads them all over one mixed list, where `__typename` tells the kinds
 * apart. The subscription carries no items, so a listener has to run the query again to see what
 * changed.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import { AssignedUsersFragment } from "./people";
import type {
	ScheduleDidChangeDocument,
	ScheduledItemsDocument,
	ScheduleTimeSheetEntryFragment as ScheduleTimeSheetEntryData,
} from "./schedule.generated";

/**
 * The query appends this definition once for the three fragments that spread it.
 */
export const ScheduledItemPlaceFragment = gql`
	fragment ScheduledItemPlace on Property {
		id
		name
		address {
			id
			city
			province
			country
			street
			street1
			street2
			coordinates {
				point
				latitude
				longitude
			}
		}
		routingOrder
	}
`;

/**
 * Spreads `ScheduledItemPlace` without appending its definition. Any document that uses this
 * fragment must add that definition itself, as `SCHEDULED_ITEMS_QUERY` does.
 */
const TaskFragment = gql`
	fragment Task on Task {
		id
		title
		instructions
		isComplete
		startAt
		endAt
		allDay
		overrideOrder
		isDefaultTitle
		taskProperty: property {
			...ScheduledItemPlace
		}
		taskClient: client {
			id
			name
		}
	}
`;

/**
 * Works only in an operation that declares `$canViewRequests`, besides the place fragment it
 * needs.
 */
const AssessmentFragment = gql`
	fragment Assessment on Assessment {
		id
		title
		instructions
		isComplete
		startAt
		endAt
		allDay
		overrideOrder
		isDefaultTitle
		assessmentProperty: property {
			...ScheduledItemPlace
		}
		assessmentClient: client {
			id
			name
		}
		request @include(if: $canViewRequests) {
			id
		}
	}
`;

/**
 * Needs no variables and no other fragment, so it can be used in another document as it is.
 */
export const EventFragment = gql`
	fragment Event on Event {
		id
		title
		description
		startAt
		endAt
		allDay
		overrideOrder
		isDefaultTitle
		recurringSummary
		isComplete
	}
`;

/**
 * Needs `$canViewJobs` from the operation and the definition of `ScheduledItemPlace`.
 */
const ScheduledItemVisitFragment = gql`
	fragment ScheduledItemVisit on Visit {
		id
		title
		instructions
		isComplete
		startAt
		endAt
		allDay
		overrideOrder
		isDefaultTitle
		visitClient: client {
			id
			name
		}
		visitProperty: property {
			...ScheduledItemPlace
		}
		job @include(if: $canViewJobs) {
			id
			title
			source
		}
	}
`;

/**
 * The explicit type lets Apollo infer the entry's shape when this fragment is used on its own, for
 * example to read the cache.
 */
export const ScheduleTimeSheetEntryFragment: TypedDocumentNode<ScheduleTimeSheetEntryData> = gql`
	fragment ScheduleTimeSheetEntry on TimeSheetEntry {
		id
		ticking
		finalDuration
		visitDurationTotal
		startAt
		user {
			id
		}
		visit {
			id
		}
	}
`;

/** The schedule of the chosen team members for a period, optionally with the signed-in user's latest time entry. */
export const SCHEDULED_ITEMS_QUERY: ScheduledItemsDocument = gql`
	query ScheduledItems(
		$assignedTo: [EncodedId!]
		$startAt: ISO8601DateTime!
		$endAt: ISO8601DateTime!
		$authenticatedUserId: EncodedId!
		$canViewJobs: Boolean!
		$canViewRequests: Boolean!
		$includeLatestTimeSheetEntry: Boolean = false
	) {
		timeSheetEntries(
			sort: { direction: DESCENDING, field: START_AT }
			first: 1
			filter: { assignedTo: $authenticatedUserId }
		) @include(if: $includeLatestTimeSheetEntry) {
			nodes {
				...ScheduleTimeSheetEntry
			}
		}
		scheduledItems(
			filter: { assignedTo: $assignedTo, occursWithin: { startAt: $startAt, endAt: $endAt } }
		) @whole {
			nodes {
				__typename
				id
				assignedUsers {
					...AssignedUsers
				}
				...Event
				...Assessment
				...Task
				...ScheduledItemVisit
			}
		}
	}
	${AssignedUsersFragment}
	${ScheduledItemPlaceFragment}
	${TaskFragment}
	${AssessmentFragment}
	${EventFragment}
	${ScheduledItemVisitFragment}
	${ScheduleTimeSheetEntryFragment}
`;

/** Returns the period in which the schedule has changed, not its new content. */
export const SCHEDULE_DID_CHANGE_SUBSCRIPTION: ScheduleDidChangeDocument = gql`
	subscription ScheduleDidChange {
		scheduleDidChange {
			startAt
			endAt
			includesUnscheduled
		}
	}
`;
