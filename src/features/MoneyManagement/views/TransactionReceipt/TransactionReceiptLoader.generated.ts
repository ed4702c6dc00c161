/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type TransactionQueryVariables = Exact<{
  id: string;
}>;


export type TransactionQuery = { moneyManagementTransaction: { id: string, hostedRegulatoryReceiptUrl: string | null } | null };

export type TransactionDocument = TypedDocumentNode<TransactionQuery, TransactionQueryVariables>;