/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type TaxCreateInput = {
  internalDescription?: string | null | undefined;
  name: string;
  rate: number;
};

export type TaxCreateMutationVariables = Exact<{
  taxRateAttributes: TaxCreateInput;
}>;


export type TaxCreateMutation = { data: { tax: { id: string, name: string, label: string, tax: number, default: boolean } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type TaxCreateDocument = TypedDocumentNode<TaxCreateMutation, TaxCreateMutationVariables>;