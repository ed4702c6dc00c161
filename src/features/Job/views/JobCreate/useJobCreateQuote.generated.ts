/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type JobCreateQuoteQueryVariables = Exact<{
  quoteId: string;
  canViewPricing: boolean;
}>;


export type JobCreateQuoteQuery = { quote: { id: string, title: string | null, client: { id: string }, property: { id: string } | null, salesperson: { id: string } | null, amounts?: { total: number }, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, choiceSets: { nodes: Array<{ id: string, selectedOption: { __typename: 'QuoteLineItem', unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null } | null }> }, consumerFinancing: { offerValidUntil: string | null, isFinanced: boolean, approvedLoanAmount: number | null } | null, progressInvoicingSchedule: { id: string, scheduledInvoices: { nodes: Array<{ id: string }> } } | null } | null };

export type JobCreateQuoteDocument = TypedDocumentNode<JobCreateQuoteQuery, JobCreateQuoteQueryVariables>;