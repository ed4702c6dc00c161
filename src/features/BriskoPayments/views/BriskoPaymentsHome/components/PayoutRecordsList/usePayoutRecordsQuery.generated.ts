/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type PayoutStatus =
  | 'CANCELED'
  | 'FAILED'
  | 'IN_TRANSIT'
  | 'PAID'
  | 'PENDING';

export type PayoutRecordsQueryVariables = Exact<{ [key: string]: never; }>;


export type PayoutRecordsQuery = { payoutRecords: { nodes: Array<{ id: string, status: PayoutStatus, grossAmount: number, arrivalDate: string | null, payoutMethod: string | null }> } | null };

export type PayoutRecordsDocument = TypedDocumentNode<PayoutRecordsQuery, PayoutRecordsQueryVariables>;