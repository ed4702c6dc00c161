/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsPayoutsAndStatusQueryVariables = Exact<{ [key: string]: never; }>;


export type BriskoPaymentsPayoutsAndStatusQuery = { briskoPaymentsPayouts: { nextPayoutAmount: string | null, lastPayoutAmount: string | null, processingPayoutAmount: string | null } | null, feature: { id: string, enabled: boolean } | null };

export type BriskoPaymentsPayoutsAndStatusDocument = TypedDocumentNode<BriskoPaymentsPayoutsAndStatusQuery, BriskoPaymentsPayoutsAndStatusQueryVariables>;