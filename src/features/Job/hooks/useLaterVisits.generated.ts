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

export type JobLaterVisitsQueryVariables = Exact<{
  jobId: string;
  canViewPricing: boolean;
}>;


export type JobLaterVisitsQuery = { job: { id: string, jobStatus: JobStatusTypeEnum, billingType: BillingStrategy, total?: number | null, invoiceSchedule: { billingFrequency: BillingFrequencyEnum | null } | null, progressInvoicingSchedule: { id: string } | null, invoices: { nodes: Array<{ id: string, invoiceNumber: string, amounts?: { subtotal: number } }> }, visits: { nodes: Array<{ id: string }> } } | null };

export type JobLaterVisitsDocument = TypedDocumentNode<JobLaterVisitsQuery, JobLaterVisitsQueryVariables>;