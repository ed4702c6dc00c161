/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiReceptionistSessionStatusType =
  | 'FOR_REVIEW'
  | 'NEEDS_ACTION'
  | 'NO_ACTION'
  | 'RESOLVED';

export type Iso8601DateTimeRangeInput = {
  after?: string | null | undefined;
  before?: string | null | undefined;
};

export type ReceptionistSessionsCountQueryVariables = Exact<{
  createdAt?: Iso8601DateTimeRangeInput | null | undefined;
  status?: AiReceptionistSessionStatusType | null | undefined;
}>;


export type ReceptionistSessionsCountQuery = { totalInRange: { totalCount: number }, needsAction: { totalCount: number } };

export type ReceptionistSessionsCountDocument = TypedDocumentNode<ReceptionistSessionsCountQuery, ReceptionistSessionsCountQueryVariables>;