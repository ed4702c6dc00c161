/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type NewestSalesQueryVariables = Exact<{
  cursor?: string | null | undefined;
}>;


export type NewestSalesQuery = { records: { nodes: Array<{ id: string, createdAt: string, updatedAt: string, client: { id: string, createdAt: string, updatedAt: string }, taxDetails: { totalTaxRate: { id: string } | null } | null, amounts: { subtotal: number, total: number, invoiceBalance: number }, lineItems: { nodes: Array<{ id: string, name: string }> } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type SellersQueryVariables = Exact<{ [key: string]: never; }>;


export type SellersQuery = { users: { nodes: Array<{ id: string }> } };

export type NewestSalesDocument = TypedDocumentNode<NewestSalesQuery, NewestSalesQueryVariables>;
export type SellersDocument = TypedDocumentNode<SellersQuery, SellersQueryVariables>;