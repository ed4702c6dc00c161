/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type LineItemImageAttributes = {
  contentType: string;
  fileName: string;
  fileSize: number;
  fileableId?: string | null | undefined;
  fileableType?: string | null | undefined;
  id?: string | null | undefined;
  s3Key: string;
};

export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type QuoteCreateLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  /** The option set that it belongs to. */
  choiceSetId?: string | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  name: string;
  optional?: boolean | null | undefined;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  recommended?: boolean | null | undefined;
  saveToProductsAndServices?: boolean | null | undefined;
  taxable?: boolean | null | undefined;
  textOnly?: boolean | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type QuoteEditLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  lineItemId: string;
  name?: string | null | undefined;
  optional?: boolean | null | undefined;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  recommended?: boolean | null | undefined;
  taxable?: boolean | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type QuoteCreateLineItemsMutationVariables = Exact<{
  quoteId: string;
  lineItems: Array<QuoteCreateLineItemAttributes> | QuoteCreateLineItemAttributes;
  canViewPricing: boolean;
  canViewRequests: boolean;
  canViewJobs: boolean;
  approvedLineItems?: boolean | null | undefined;
}>;


export type QuoteCreateLineItemsMutation = { data: { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, signature: { id: string } | null, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteEditLineItemsMutationVariables = Exact<{
  quoteId: string;
  lineItems: Array<QuoteEditLineItemAttributes> | QuoteEditLineItemAttributes;
  canViewPricing: boolean;
  canViewRequests: boolean;
  canViewJobs: boolean;
  approvedLineItems?: boolean | null | undefined;
}>;


export type QuoteEditLineItemsMutation = { data: { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, signature: { id: string } | null, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteDeleteLineItemsMutationVariables = Exact<{
  quoteId: string;
  lineItemIds: Array<string> | string;
  canViewPricing: boolean;
  canViewRequests: boolean;
  canViewJobs: boolean;
  approvedLineItems?: boolean | null | undefined;
}>;


export type QuoteDeleteLineItemsMutation = { data: { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, signature: { id: string } | null, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteLinesQueryVariables = Exact<{
  id: string;
  canViewPricing: boolean;
  canViewRequests: boolean;
  canViewJobs: boolean;
  approvedLineItems?: boolean | null | undefined;
}>;


export type QuoteLinesQuery = { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, allLines: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null }> }, signature: { id: string } | null, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null };

export type QuoteCreateLineItemsDocument = TypedDocumentNode<QuoteCreateLineItemsMutation, QuoteCreateLineItemsMutationVariables>;
export type QuoteEditLineItemsDocument = TypedDocumentNode<QuoteEditLineItemsMutation, QuoteEditLineItemsMutationVariables>;
export type QuoteDeleteLineItemsDocument = TypedDocumentNode<QuoteDeleteLineItemsMutation, QuoteDeleteLineItemsMutationVariables>;
export type QuoteLinesDocument = TypedDocumentNode<QuoteLinesQuery, QuoteLinesQueryVariables>;