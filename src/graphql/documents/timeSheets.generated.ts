/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * A union of string literals exists only at compile time, so there is no object to loop over at
 * runtime. A switch over it can be checked for completeness by the compiler.
 */
export type TimeSheetWaypointAction =
  | 'CLOCK_IN'
  | 'CLOCK_OUT'
  | 'START_TIMER'
  | 'STOP_TIMER';

/**
 * Only the action and the position are required.
 */
export type TimeSheetWaypointInput = {
  accuracy?: number | null | undefined;
  actionType: TimeSheetWaypointAction;
  fetchedAt?: string | null | undefined;
  /**
   * Latitude and longitude are strings here, so numeric readings must be converted first: 49.5 is
   * passed as "49.5". `accuracy` stays a number.
   */
  lat: string;
  lng: string;
};

/**
 * Any `TrackedVisitFragment` fits this type, as it has the same fields plus the client's
 * `firstName`. The reverse does not hold.
 */
export type TimedVisitFragment = { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { id: string, name: string } };

export type TrackedVisitFragment = { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { firstName: string | null, id: string, name: string } };

/**
 * `visit` and `job` are separate and either can be null, so an entry may have neither. `job` may
 * also be missing altogether; a loose comparison with null covers both cases. `startAt` is that of
 * the entry, while `visit.startAt` belongs to the visit and may be null.
 */
export type DayEntryFragment = { id: string, startAt: string, approved: boolean, finalDuration: number, ticking: boolean, note: string | null, visitDurationTotal: number, visit: { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { firstName: string | null, id: string, name: string } } | null, job?: { id: string, title: string | null, client: { id: string, name: string } } | null, user: { id: string } };

export type TimeSheetEntriesQueryVariables = Exact<{
  activeOnDate: string;
  currentUserOnly: boolean;
  canViewJobs: boolean;
  /**
   * Accepts null, so `pageInfo.endCursor` can be passed on without conversion. Check `hasNextPage`
   * first, because a null cursor names no position.
   */
  cursor?: string | null | undefined;
}>;


/**
 * `totalCount` is separate from the length of `nodes`, which may hold just one page. Sums over
 * `nodes` are therefore complete only once `hasNextPage` is false and the pages have been joined.
 */
export type TimeSheetEntriesQuery = { timeSheetEntries: { totalCount: number, nodes: Array<{ id: string, startAt: string, approved: boolean, finalDuration: number, ticking: boolean, note: string | null, visitDurationTotal: number, visit: { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { firstName: string | null, id: string, name: string } } | null, job?: { id: string, title: string | null, client: { id: string, name: string } } | null, user: { id: string } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null, startCursor: string | null } } };

export type WeeklyTimeTrackedQueryVariables = Exact<{
  startAt: string;
  endAt: string;
  currentUserOnly: boolean;
}>;


/**
 * Holds no ready total: the reader adds up `finalDuration`, so entries of 60 and 90 give 150.
 * Without `startAt` and `ticking`, the result can neither be split by day nor show which entry is
 * running.
 */
export type WeeklyTimeTrackedQuery = { timeSheetEntries: { nodes: Array<{ id: string, finalDuration: number }> } };

/**
 * The visit is reduced to its id; its title or client must come from another result.
 */
export type TimeSheetEntryResultFragment = { id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null };

/**
 * Both variables are optional, so an empty object satisfies this type.
 */
export type ClockInMutationVariables = Exact<{
  startAt?: string | null | undefined;
  userId?: string | null | undefined;
}>;


/**
 * Null can occur at two levels: the payload and the entry inside it. Check the payload, then
 * `userErrors`, then `timeSheetEntry`, since errors are reported as data and do not make the call
 * throw.
 */
export type ClockInMutation = { timeSheetClockIn: { userErrors: Array<{ path: Array<string>, message: string }>, timeSheetEntry: { id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, job: { id: string } | null, user: { id: string }, visit: { id: string } | null } | null } | null };

export type ClockOutMutationVariables = Exact<{
  stopAt?: string | null | undefined;
  userId?: string | null | undefined;
}>;


/**
 * The entry has no `endAt`, even though `stopAt` can be sent; what it says about the stop is in
 * `ticking` and `finalDuration`.
 */
export type ClockOutMutation = { timeSheetClockOut: { userErrors: Array<{ path: Array<string>, message: string }>, timeSheetEntry: { id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, job: { id: string } | null, user: { id: string }, visit: { id: string } | null } | null } | null };

/**
 * The entry's id is required, so the entry must exist before a waypoint can be added to it.
 */
export type TimeSheetEntryCreateWaypointMutationVariables = Exact<{
  timeSheetEntryId: string;
  input: TimeSheetWaypointInput;
}>;


/**
 * Returns errors alone, without the waypoint or the entry, so an empty `userErrors` in a payload
 * that is not null is the sign of success.
 */
export type TimeSheetEntryCreateWaypointMutation = { timeSheetEntryCreateWaypoint: { userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type VisitStartTimerMutationVariables = Exact<{
  userId?: string | null | undefined;
  visitId: string;
  startAt?: string | null | undefined;
}>;


/**
 * Starting a timer can also return a stopped one, so a caller that keeps entries in its own state
 * has to apply both. Either may be null. The errors have a message but no `path`, so they cannot
 * be tied to an input field.
 */
export type VisitStartTimerMutation = { visitStartTimer: { userErrors: Array<{ message: string }>, startedTimer: { id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, visit: { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { id: string, name: string } } | null, user: { id: string } } | null, stoppedTimer: { id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, visit: { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { id: string, name: string } } | null, user: { id: string } } | null } | null };

export type VisitStopTimerMutationVariables = Exact<{
  userId?: string | null | undefined;
  visitId: string;
  stopAt?: string | null | undefined;
  /**
   * Omitted, null and false are distinct inputs in GraphQL, so do not turn a missing value into
   * false without need.
   */
  clockedIn?: boolean | null | undefined;
}>;


/**
 * Mirrors the start mutation in that both timers may come back, each of them nullable. Only
 * `stoppedTimer` has `endAt`, and the visits carry just an id, so code shared with the start
 * result cannot read a visit's title here.
 */
export type VisitStopTimerMutation = { visitStopTimer: { startedTimer: { id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null } | null, stoppedTimer: { endAt: string | null, id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

/**
 * These aliases pair each result with its own variables, so passing the variables of another
 * operation is a compile error wherever the shapes differ.
 */
export type TimeSheetEntriesDocument = TypedDocumentNode<TimeSheetEntriesQuery, TimeSheetEntriesQueryVariables>;
export type WeeklyTimeTrackedDocument = TypedDocumentNode<WeeklyTimeTrackedQuery, WeeklyTimeTrackedQueryVariables>;
export type ClockInDocument = TypedDocumentNode<ClockInMutation, ClockInMutationVariables>;
export type ClockOutDocument = TypedDocumentNode<ClockOutMutation, ClockOutMutationVariables>;
export type TimeSheetEntryCreateWaypointDocument = TypedDocumentNode<TimeSheetEntryCreateWaypointMutation, TimeSheetEntryCreateWaypointMutationVariables>;
export type VisitStartTimerDocument = TypedDocumentNode<VisitStartTimerMutation, VisitStartTimerMutationVariables>;
export type VisitStopTimerDocument = TypedDocumentNode<VisitStopTimerMutation, VisitStopTimerMutationVariables>;
