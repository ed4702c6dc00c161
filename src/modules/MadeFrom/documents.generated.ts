/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BillingFrequencyEnum =
  | 'NEVER'
  | 'ON_COMPLETION'
  | 'PERIODIC'
  | 'PER_VISIT';

export type BillingStrategy =
  | 'FIXED_PRICE'
  | 'VISIT_BASED';

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type MadeFromQuoteQueryVariables = Exact<{
  quoteId: string;
  canViewPricing: boolean;
  canViewJobs: boolean;
}>;


export type MadeFromQuoteQuery = { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, amounts?: { total: number }, jobs?: { nodes: Array<{ id: string, jobNumber: number }> } } | null };

export type MadeFromJobQueryVariables = Exact<{
  jobId: string;
  isOfJob: boolean;
  visitId: string;
  isOfVisit: boolean;
  canViewPricing: boolean;
  canViewQuotes: boolean;
}>;


export type MadeFromJobQuery = { visit?: { id: string, invoice: { id: string } | null } | null, job?: { id: string, jobStatus: JobStatusTypeEnum, billingType: BillingStrategy, total?: number | null, visitSchedule: { recurrenceSchedule: { friendly: string } | null } | null, invoiceSchedule: { billingFrequency: BillingFrequencyEnum | null } | null, visitsToInvoice: { nodes: Array<{ id: string }> }, invoices: { nodes: Array<{ id: string, invoiceNumber: string, createdAt: string, amounts?: { subtotal: number } }> }, progressInvoicingSchedule: { id: string, scheduledInvoices?: { nodes: Array<{ id: string, invoice: { id: string } | null }> } } | null, quote?: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, jobs: { nodes: Array<{ id: string, createdAt: string }> } } | null } | null };

export type MadeFromRequestQueryVariables = Exact<{
  requestId: string;
  canViewJobs: boolean;
  canViewQuotes: boolean;
}>;


export type MadeFromRequestQuery = { request: { id: string, quotes?: { nodes: Array<{ id: string, quoteNumber: string }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number }> } } | null };

export type MadeFromQuoteDocument = TypedDocumentNode<MadeFromQuoteQuery, MadeFromQuoteQueryVariables>;
export type MadeFromJobDocument = TypedDocumentNode<MadeFromJobQuery, MadeFromJobQueryVariables>;
export type MadeFromRequestDocument = TypedDocumentNode<MadeFromRequestQuery, MadeFromRequestQueryVariables>;