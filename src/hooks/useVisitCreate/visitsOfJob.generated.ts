/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type VisitsOfJobToCompareQueryVariables = Exact<{
  jobId: string;
  cursor?: string | null | undefined;
}>;


export type VisitsOfJobToCompareQuery = { job: { id: string, visits: { nodes: Array<{ id: string, title: string | null, isDefaultTitle: boolean, startAt: string | null, endAt: string | null, allDay: boolean, assignedUsers: { nodes: Array<{ id: string }> } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } } | null };

export type VisitsOfJobToCompareDocument = TypedDocumentNode<VisitsOfJobToCompareQuery, VisitsOfJobToCompareQueryVariables>;