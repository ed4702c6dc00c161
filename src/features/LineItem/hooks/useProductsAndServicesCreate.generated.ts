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

export type ProductsAndServicesInput = {
  category?: ProductsAndServicesCategory | null | undefined;
  defaultUnitCost: number;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  name: string;
  taxable?: boolean | null | undefined;
};

export type ProductsAndServicesCreateMutationVariables = Exact<{
  input: ProductsAndServicesInput;
}>;


export type ProductsAndServicesCreateMutation = { data: { productOrService: { id: string, category: ProductsAndServicesCategory, defaultUnitCost: number | null, description: string | null, markup: number | null, name: string | null, taxable: boolean, visible: boolean } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type ProductsAndServicesCreateDocument = TypedDocumentNode<ProductsAndServicesCreateMutation, ProductsAndServicesCreateMutationVariables>;