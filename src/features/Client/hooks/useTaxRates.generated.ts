/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AccountTaxRatesQueryVariables = Exact<{ [key: string]: never; }>;


export type AccountTaxRatesQuery = { account: { id: string, taxRates: Array<{ id: string, name: string, tax: number, default: boolean }> } };

export type AccountTaxRatesDocument = TypedDocumentNode<AccountTaxRatesQuery, AccountTaxRatesQueryVariables>;