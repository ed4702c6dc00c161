/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type DeleteLineItemsInput = {
  lineItemIds: Array<string>;
};

export type JobCreateLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  name: string;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  saveToProductsAndServices?: boolean | null | undefined;
  taxable?: boolean | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type JobCreateLineItemsInput = {
  lineItems: Array<JobCreateLineItemAttributes>;
};

export type JobEditLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  lineItemId: string;
  name?: string | null | undefined;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  taxable?: boolean | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type JobEditLineItemsInput = {
  lineItems: Array<JobEditLineItemAttributes>;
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

export type JobAfterLineItemsFragment = { total: number | null, id: string, progressInvoicingSchedule: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } };

export type JobCreateLineItemsMutationVariables = Exact<{
  jobId: string;
  input: JobCreateLineItemsInput;
  canViewPricing?: boolean | null | undefined;
}>;


export type JobCreateLineItemsMutation = { data: { createdLineItems: Array<{ id: string, name: string, description: string | null }> | null, job: { total: number | null, id: string, progressInvoicingSchedule: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type JobEditLineItemsMutationVariables = Exact<{
  jobId: string;
  input: JobEditLineItemsInput;
  canViewPricing?: boolean | null | undefined;
}>;


export type JobEditLineItemsMutation = { data: { modifiedLineItems: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice: number | null }> | null, job: { total: number | null, id: string, progressInvoicingSchedule: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type JobDeleteLineItemsMutationVariables = Exact<{
  jobId: string;
  input: DeleteLineItemsInput;
  canViewPricing?: boolean | null | undefined;
}>;


export type JobDeleteLineItemsMutation = { data: { job: { total: number | null, id: string, progressInvoicingSchedule: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type JobLinesQueryVariables = Exact<{
  id: string;
  canViewPricing?: boolean | null | undefined;
}>;


export type JobLinesQuery = { job: { total: number | null, id: string, allLines: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null }> }, progressInvoicingSchedule: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null };

export type JobCreateLineItemsDocument = TypedDocumentNode<JobCreateLineItemsMutation, JobCreateLineItemsMutationVariables>;
export type JobEditLineItemsDocument = TypedDocumentNode<JobEditLineItemsMutation, JobEditLineItemsMutationVariables>;
export type JobDeleteLineItemsDocument = TypedDocumentNode<JobDeleteLineItemsMutation, JobDeleteLineItemsMutationVariables>;
export type JobLinesDocument = TypedDocumentNode<JobLinesQuery, JobLinesQueryVariables>;