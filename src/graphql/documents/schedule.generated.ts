/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * `address` is present whenever the property is, but its parts and `coordinates` may be null.
 * Check `coordinates` before placing the property on a map.
 */
export type ScheduledItemPlaceFragment = { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } };

/**
 * The client sits under `taskClient` and may be null, whereas `visitClient` may not. GraphQL
 * rejects one response name with differing nullability within a selection, even across object
 * types, so the aliases are what let both kinds stand in one query.
 */
export type TaskFragment = { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, taskProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } } | null, taskClient: { id: string, name: string } | null };

/**
 * `request` is optional because its selection depends on `$canViewRequests`. When that is false
 * the key is missing, so test for undefined; when the key is there, its value is not null.
 */
export type AssessmentFragment = { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assessmentProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } } | null, assessmentClient: { id: string, name: string } | null, request?: { id: string } };

/**
 * Has `description` where the other kinds have `instructions`, and no client or property. Code
 * that handles mixed items must narrow the type before reading those fields.
 */
export type EventFragment = { id: string, title: string | null, description: string | null, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, recurringSummary: string | null, isComplete: boolean };

/**
 * `visitProperty` may be null although the client is required. `job` is missing when
 * `$canViewJobs` is false, which does not mean that the visit has no job.
 */
export type ScheduledItemVisitFragment = { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, visitClient: { id: string, name: string }, visitProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } } | null, job?: { id: string, title: string | null, source: string | null } };

/**
 * `startAt` is required here, unlike on scheduled items, where it may be null. `visit` may be
 * null, so an entry need not belong to a visit.
 */
export type ScheduleTimeSheetEntryFragment = { id: string, ticking: boolean, finalDuration: number, visitDurationTotal: number, startAt: string, user: { id: string }, visit: { id: string } | null };

export type ScheduledItemsQueryVariables = Exact<{
  /**
   * GraphQL turns a single value into a list of one, which is why a plain string is accepted: "a"
   * is read as ["a"].
   */
  assignedTo?: Array<string> | string | null | undefined;
  /**
   * Dates travel as strings, so the compiler accepts any text here; the schema's scalar is
   * `ISO8601DateTime`.
   */
  startAt: string;
  endAt: string;
  /**
   * Filters only the time entries; whose schedule is returned depends on `assignedTo`. It stays
   * required even when the time entry is not requested.
   */
  authenticatedUserId: string;
  /**
   * False leaves out the `job` field of visits, not the visits themselves.
   */
  canViewJobs: boolean;
  canViewRequests: boolean;
  includeLatestTimeSheetEntry?: boolean | null | undefined;
}>;


/**
 * `timeSheetEntries` has three cases: undefined when not requested, an empty `nodes` when the user
 * has no entry, or one entry, since the query asks for the first only. Each scheduled item carries
 * a literal `__typename`; comparing it with 'Visit', for example, lets TypeScript narrow the item
 * to the variant with `visitClient`. The query passes no sort for `scheduledItems`, so do not rely
 * on their order.
 */
export type ScheduledItemsQuery = { timeSheetEntries?: { nodes: Array<{ id: string, ticking: boolean, finalDuration: number, visitDurationTotal: number, startAt: string, user: { id: string }, visit: { id: string } | null }> }, scheduledItems: { nodes: Array<
      | { __typename: 'Assessment', id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, assessmentProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } } | null, assessmentClient: { id: string, name: string } | null, request?: { id: string } }
      | { __typename: 'Event', id: string, title: string | null, description: string | null, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, recurringSummary: string | null, isComplete: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } }
      | { __typename: 'Task', id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, taskProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } } | null, taskClient: { id: string, name: string } | null }
      | { __typename: 'Visit', id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, visitClient: { id: string, name: string }, visitProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } } | null, job?: { id: string, title: string | null, source: string | null } }
    > } };

/**
 * The subscription takes no variables: values of type never cannot be supplied, so only an empty
 * object fits.
 */
export type ScheduleDidChangeSubscriptionVariables = Exact<{ [key: string]: never; }>;


/**
 * Either bound may be null, so a handler that compares this period with the one on display needs a
 * branch for a missing start or end.
 */
export type ScheduleDidChangeSubscription = { scheduleDidChange: { startAt: string | null, endAt: string | null, includesUnscheduled: boolean } };

/**
 * Joins result and variables in one type, from which Apollo's hooks infer both. The query text in
 * `schedule.ts` is merely annotated with it and not compared by the compiler, so a changed
 * selection also needs these types generated again.
 */
export type ScheduledItemsDocument = TypedDocumentNode<ScheduledItemsQuery, ScheduledItemsQueryVariables>;
export type ScheduleDidChangeDocument = TypedDocumentNode<ScheduleDidChangeSubscription, ScheduleDidChangeSubscriptionVariables>;
