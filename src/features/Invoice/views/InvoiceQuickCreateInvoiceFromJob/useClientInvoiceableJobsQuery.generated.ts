/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BillingStrategy =
  | 'FIXED_PRICE'
  | 'VISIT_BASED';

export type InvoiceStatusTypeEnum =
  | 'AWAITING_PAYMENT'
  | 'BAD_DEBT'
  | 'DRAFT'
  | 'PAID'
  | 'PAST_DUE'
  | 'SENT_NOT_DUE';

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type JobAndVisitResultFragment = { id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total: number | null, updatedAt: string, billingType: BillingStrategy, jobClient: { id: string, name: string }, invoices: { nodes: Array<{ id: string, amounts: { subtotal: number, total: number } }> }, visits: { totalCount: number, nodes: Array<{ id: string, lineItems: { nodes: Array<{ id: string }> } }> }, progressInvoicingSchedule: { id: string, mode: string, taxAmount: number | null, discountAmount: number | null, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, isDeposit: boolean, ratio: number | null, invoice: { id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, dueDate: string | null, amounts: { subtotal: number, invoiceBalance: number } } | null }> } } | null };

export type InvoiceableJobsForClientQueryVariables = Exact<{
  clientId: string;
}>;


export type InvoiceableJobsForClientQuery = { client: { id: string, jobs: { totalCount: number, nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total: number | null, updatedAt: string, billingType: BillingStrategy, jobClient: { id: string, name: string }, invoices: { nodes: Array<{ id: string, amounts: { subtotal: number, total: number } }> }, visits: { totalCount: number, nodes: Array<{ id: string, lineItems: { nodes: Array<{ id: string }> } }> }, progressInvoicingSchedule: { id: string, mode: string, taxAmount: number | null, discountAmount: number | null, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, isDeposit: boolean, ratio: number | null, invoice: { id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, dueDate: string | null, amounts: { subtotal: number, invoiceBalance: number } } | null }> } } | null }> } } | null };

export type InvoiceableJobsForClientDocument = TypedDocumentNode<InvoiceableJobsForClientQuery, InvoiceableJobsForClientQueryVariables>;