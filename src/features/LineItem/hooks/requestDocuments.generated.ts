/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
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

export type RequestCreateLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  name: string;
  productOrServiceId?: string | null | undefined;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  saveToProductsAndServices?: boolean | null | undefined;
  taxable?: boolean | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type RequestEditLineItemAttributes = {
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

export type RequestCreateLineItemsMutationVariables = Exact<{
  requestId: string;
  lineItems: Array<RequestCreateLineItemAttributes> | RequestCreateLineItemAttributes;
  canViewPricing: boolean;
}>;


export type RequestCreateLineItemsMutation = { data: { request: { id: string, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type RequestEditLineItemsMutationVariables = Exact<{
  requestId: string;
  lineItems: Array<RequestEditLineItemAttributes> | RequestEditLineItemAttributes;
  canViewPricing: boolean;
}>;


export type RequestEditLineItemsMutation = { data: { request: { id: string, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type RequestDeleteLineItemsMutationVariables = Exact<{
  requestId: string;
  lineItemIds: Array<string> | string;
  canViewPricing: boolean;
}>;


export type RequestDeleteLineItemsMutation = { data: { request: { id: string, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type RequestLinesQueryVariables = Exact<{
  id: string;
  canViewPricing: boolean;
}>;


export type RequestLinesQuery = { request: { id: string, allLines: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null }> }, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null };

export type RequestCreateLineItemsDocument = TypedDocumentNode<RequestCreateLineItemsMutation, RequestCreateLineItemsMutationVariables>;
export type RequestEditLineItemsDocument = TypedDocumentNode<RequestEditLineItemsMutation, RequestEditLineItemsMutationVariables>;
export type RequestDeleteLineItemsDocument = TypedDocumentNode<RequestDeleteLineItemsMutation, RequestDeleteLineItemsMutationVariables>;
export type RequestLinesDocument = TypedDocumentNode<RequestLinesQuery, RequestLinesQueryVariables>;