/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type TaxRatesQueryVariables = Exact<{
  searchTerm?: string | null | undefined;
}>;


export type TaxRatesQuery = { taxRates: { nodes: Array<{ tax: number, name: string, label: string, id: string, description: string | null, default: boolean, components: Array<{ id: string, label: string, name: string, tax: number }> | null }> } };

export type TaxRatesDocument = TypedDocumentNode<TaxRatesQuery, TaxRatesQueryVariables>;