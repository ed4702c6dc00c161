/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsLimitsChangeRequestLimits =
  | 'ACH';

export type BriskoPaymentsLimitsChangeRequestStatus =
  | 'APPROVED'
  | 'DECLINED'
  | 'PENDING';

export type AchLimitsChangeRequestQueryVariables = Exact<{ [key: string]: never; }>;


export type AchLimitsChangeRequestQuery = { briskoPaymentsSettings: { achLimitsChangeRequest: { id: string, limitsType: BriskoPaymentsLimitsChangeRequestLimits, status: BriskoPaymentsLimitsChangeRequestStatus, requestedAt: string } | null } | null };

export type AchLimitsChangeRequestDocument = TypedDocumentNode<AchLimitsChangeRequestQuery, AchLimitsChangeRequestQueryVariables>;