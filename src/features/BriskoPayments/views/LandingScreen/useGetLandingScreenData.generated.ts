/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsFeesQueryVariables = Exact<{ [key: string]: never; }>;


export type BriskoPaymentsFeesQuery = { briskoPaymentsFees: { ach: { percent: number | null } | null, creditCard: { centsPerCharge: number | null, percent: number | null } | null } | null, accountPlanInfo: { mobileCardReaderRate: { centsPerCharge: number | null, percent: number | null } | null } | null };

export type BriskoPaymentsFeesDocument = TypedDocumentNode<BriskoPaymentsFeesQuery, BriskoPaymentsFeesQueryVariables>;