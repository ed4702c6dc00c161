/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type QuoteWorkQueryVariables = Exact<{
  quoteId: string;
}>;


export type QuoteWorkQuery = { quote: { id: string, client: { id: string }, lineItems: { nodes: Array<{ id: string, name: string }> } } | null };

export type NewestInvoicesQueryVariables = Exact<{
  cursor?: string | null | undefined;
}>;


export type NewestInvoicesQuery = { records: { nodes: Array<{ id: string, invoiceNumber: string, createdAt: string, updatedAt: string, client: { id: string }, jobs: { nodes: Array<{ id: string }> }, lineItems: { nodes: Array<{ id: string, name: string }> } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type QuoteWorkDocument = TypedDocumentNode<QuoteWorkQuery, QuoteWorkQueryVariables>;
export type NewestInvoicesDocument = TypedDocumentNode<NewestInvoicesQuery, NewestInvoicesQueryVariables>;