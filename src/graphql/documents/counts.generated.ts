/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * The never index signature rejects variables: passing { first: 10 } is a compile error.
 */
export type QuotesCountQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both levels are non-null, so loaded data needs no null check before totalCount.
 */
export type QuotesCountQuery = { quotes: { totalCount: number } };

export type InvoiceCountQueryVariables = Exact<{ [key: string]: never; }>;


export type InvoiceCountQuery = { invoices: { totalCount: number } };

/**
 * Ties result and variables together, so Apollo infers both from the document alone.
 */
export type QuotesCountDocument = TypedDocumentNode<QuotesCountQuery, QuotesCountQueryVariables>;
export type InvoiceCountDocument = TypedDocumentNode<InvoiceCountQuery, InvoiceCountQueryVariables>;
