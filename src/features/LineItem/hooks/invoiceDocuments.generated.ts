/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type DeleteLineItemsInput = {
  lineItemIds: Array<string>;
};

export type InvoiceCreateLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  name: string;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  saveToProductsAndServices?: boolean | null | undefined;
  taxable?: boolean | null | undefined;
  unitPrice?: number | null | undefined;
};

export type InvoiceCreateLineItemsInput = {
  lineItems: Array<InvoiceCreateLineItemAttributes>;
};

export type InvoiceEditLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  lineItemId: string;
  name?: string | null | undefined;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  taxable?: boolean | null | undefined;
  unitPrice?: number | null | undefined;
};

export type InvoiceEditLineItemsInput = {
  lineItems: Array<InvoiceEditLineItemAttributes>;
};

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

export type InvoiceAfterLineItemsFragment = { id: string, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } } & { amounts?: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null };

export type InvoiceCreateLineItemsMutationVariables = Exact<{
  invoiceId: string;
  input: InvoiceCreateLineItemsInput;
  canViewPricing: boolean;
  canViewJobs: boolean;
}>;


export type InvoiceCreateLineItemsMutation = { data: { invoice: { id: string, amounts?: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceEditLineItemsMutationVariables = Exact<{
  invoiceId: string;
  input: InvoiceEditLineItemsInput;
  canViewPricing: boolean;
  canViewJobs: boolean;
}>;


export type InvoiceEditLineItemsMutation = { data: { invoice: { id: string, amounts?: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceDeleteLineItemsMutationVariables = Exact<{
  invoiceId: string;
  input: DeleteLineItemsInput;
  canViewPricing: boolean;
  canViewJobs: boolean;
}>;


export type InvoiceDeleteLineItemsMutation = { data: { invoice: { id: string, amounts?: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceLinesQueryVariables = Exact<{
  id: string;
  canViewPricing: boolean;
  canViewJobs: boolean;
}>;


export type InvoiceLinesQuery = { invoice: { id: string, allLines: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } } | null };

export type InvoiceCreateLineItemsDocument = TypedDocumentNode<InvoiceCreateLineItemsMutation, InvoiceCreateLineItemsMutationVariables>;
export type InvoiceEditLineItemsDocument = TypedDocumentNode<InvoiceEditLineItemsMutation, InvoiceEditLineItemsMutationVariables>;
export type InvoiceDeleteLineItemsDocument = TypedDocumentNode<InvoiceDeleteLineItemsMutation, InvoiceDeleteLineItemsMutationVariables>;
export type InvoiceLinesDocument = TypedDocumentNode<InvoiceLinesQuery, InvoiceLinesQueryVariables>;