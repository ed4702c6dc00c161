/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type ProductsAndServicesDeleteInput = {
  productsAndServicesIds: Array<string>;
};

export type ProductsAndServicesEditInput = {
  category?: ProductsAndServicesCategory | null | undefined;
  defaultUnitCost?: number | null | undefined;
  description?: string | null | undefined;
  name?: string | null | undefined;
  taxable?: boolean | null | undefined;
};

export type ProductsByNameQueryVariables = Exact<{
  searchTerm: string;
}>;


export type ProductsByNameQuery = { productsSearch: { nodes: Array<{ id: string, name: string | null, description: string | null, category: ProductsAndServicesCategory, defaultUnitCost: number | null, internalUnitCost: number | null, taxable: boolean, fileAttachment: { id: string, contentType: string, fileName: string, fileSize: number, fileableId: string | null, fileableType: string | null, s3Key: string | null, url: string, thumbnailUrl: string | null } | null }> } };

export type ProductsAndServicesEditMutationVariables = Exact<{
  productOrServiceId: string;
  input: ProductsAndServicesEditInput;
}>;


export type ProductsAndServicesEditMutation = { data: { productOrService: { id: string, name: string | null, description: string | null, category: ProductsAndServicesCategory, defaultUnitCost: number | null, taxable: boolean } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type ProductsAndServicesDeleteMutationVariables = Exact<{
  input: ProductsAndServicesDeleteInput;
}>;


export type ProductsAndServicesDeleteMutation = { data: { deletedProductsAndServices: Array<{ id: string }> | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type ProductsByNameDocument = TypedDocumentNode<ProductsByNameQuery, ProductsByNameQueryVariables>;
export type ProductsAndServicesEditDocument = TypedDocumentNode<ProductsAndServicesEditMutation, ProductsAndServicesEditMutationVariables>;
export type ProductsAndServicesDeleteDocument = TypedDocumentNode<ProductsAndServicesDeleteMutation, ProductsAndServicesDeleteMutationVariables>;