/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type ProductsFilterInput = {
  category?: Array<WorkItemCategoryTypeEnum> | null | undefined;
};

export type WorkItemCategoryTypeEnum =
  | 'PRODUCT'
  | 'SERVICE';

export type PosProductsQueryVariables = Exact<{
  first?: number | null | undefined;
  filter?: ProductsFilterInput | null | undefined;
}>;


export type PosProductsQuery = { products: { nodes: Array<{ id: string, name: string | null, description: string | null, category: ProductsAndServicesCategory, defaultUnitCost: number | null, internalUnitCost: number | null, taxable: boolean, fileAttachment: { id: string, contentType: string, fileName: string, fileSize: number, fileableId: string | null, fileableType: string | null, s3Key: string | null, url: string, thumbnailUrl: string | null } | null }> } };

export type PosProductsDocument = TypedDocumentNode<PosProductsQuery, PosProductsQueryVariables>;