/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type JobScheduleQueryVariables = Exact<{
  jobId: string;
}>;


export type JobScheduleQuery = { job: { id: string, total: number | null, lineItems: { nodes: Array<{ id: string, taxable: boolean, totalPrice: number | null }> }, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, ratio: number | null, amount: number, description: string | null, isDeposit: boolean, discountAmount: number | null, taxAmount: number | null, invoice: { id: string } | null }> } } | null, quote: { id: string, taxDetails: { totalTaxRate: { id: string, tax: number } | null } | null, discount: { type: CostModifierTypeEnum, rate: number } | null } | null } | null };

export type JobScheduleDocument = TypedDocumentNode<JobScheduleQuery, JobScheduleQueryVariables>;