/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type DeleteLineItemsInput = {
  lineItemIds: Array<string>;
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

export type VisitCreateLineItemAttributes = {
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

export type VisitCreateLineItemsInput = {
  lineItems: Array<VisitCreateLineItemAttributes>;
};

export type VisitEditLineItemAttributes = {
  date?: string | null | undefined;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  lineItemId: string;
  name?: string | null | undefined;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type VisitEditLineItemsInput = {
  lineItems: Array<VisitEditLineItemAttributes>;
};

export type VisitLineItemQuantityFilter =
  | 'ALL'
  | 'ONLY_NON_ZERO';

export type VisitLineItemsFragment = { id: string, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } };

export type VisitCreateLineItemsMutationVariables = Exact<{
  visitId: string;
  input: VisitCreateLineItemsInput;
  canViewPricing?: boolean | null | undefined;
  lineItemQuantityFilter?: VisitLineItemQuantityFilter | null | undefined;
}>;


export type VisitCreateLineItemsMutation = { data: { visit: { id: string, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type VisitEditLineItemsMutationVariables = Exact<{
  visitId: string;
  input: VisitEditLineItemsInput;
  canViewPricing?: boolean | null | undefined;
  lineItemQuantityFilter?: VisitLineItemQuantityFilter | null | undefined;
}>;


export type VisitEditLineItemsMutation = { data: { visit: { id: string, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type VisitDeleteLineItemsMutationVariables = Exact<{
  visitId: string;
  input: DeleteLineItemsInput;
  canViewPricing?: boolean | null | undefined;
  lineItemQuantityFilter?: VisitLineItemQuantityFilter | null | undefined;
}>;


export type VisitDeleteLineItemsMutation = { data: { visit: { id: string, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type VisitLinesQueryVariables = Exact<{
  id: string;
  canViewPricing?: boolean | null | undefined;
  lineItemQuantityFilter?: VisitLineItemQuantityFilter | null | undefined;
}>;


export type VisitLinesQuery = { visit: { id: string, allLines: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null }> }, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } | null };

export type VisitCreateLineItemsDocument = TypedDocumentNode<VisitCreateLineItemsMutation, VisitCreateLineItemsMutationVariables>;
export type VisitEditLineItemsDocument = TypedDocumentNode<VisitEditLineItemsMutation, VisitEditLineItemsMutationVariables>;
export type VisitDeleteLineItemsDocument = TypedDocumentNode<VisitDeleteLineItemsMutation, VisitDeleteLineItemsMutationVariables>;
export type VisitLinesDocument = TypedDocumentNode<VisitLinesQuery, VisitLinesQueryVariables>;