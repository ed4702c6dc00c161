/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type TrackedDayQueryVariables = Exact<{
  activeOnDate: string;
  currentUserOnly: boolean;
  canViewJobs: boolean;
  /**
   * Omitted or null for the first page, then the `endCursor` of the page before.
   */
  after?: string | null | undefined;
}>;


/**
 * `job` can be missing altogether as well as null, while `visit` is there but may be null. `nodes`
 * holds one page, so the day is complete only once `hasNextPage` is false.
 */
export type TrackedDayQuery = { timeSheetEntries: { totalCount: number, nodes: Array<{ endAt: string | null, id: string, startAt: string, approved: boolean, finalDuration: number, ticking: boolean, note: string | null, visitDurationTotal: number, visit: { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { firstName: string | null, id: string, name: string } } | null, job?: { id: string, title: string | null, client: { id: string, name: string } } | null, user: { id: string } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null, startCursor: string | null } } };

export type VisitExistsQueryVariables = Exact<{
  id: string;
}>;


/**
 * A null `visit` is a regular answer and has to be told apart from a failed query.
 */
export type VisitExistsQuery = { visit: { id: string } | null };

/**
 * Exists only at compile time. It ties the result to its variables, so that a client call infers
 * both.
 */
export type TrackedDayDocument = TypedDocumentNode<TrackedDayQuery, TrackedDayQueryVariables>;
export type VisitExistsDocument = TypedDocumentNode<VisitExistsQuery, VisitExistsQueryVariables>;
