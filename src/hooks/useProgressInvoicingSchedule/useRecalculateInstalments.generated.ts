/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type QuoteScheduleQueryVariables = Exact<{
  quoteId: string;
}>;


export type QuoteScheduleQuery = { quote: { id: string, amounts: { total: number, depositAmount: number }, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null };

export type QuoteScheduleDocument = TypedDocumentNode<QuoteScheduleQuery, QuoteScheduleQueryVariables>;