/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type InvoiceDeleteMutationVariables = Exact<{
  invoiceId: string;
}>;


export type InvoiceDeleteMutation = { data: { deletedInvoice: { __typename: 'Invoice', id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceDeleteDocument = TypedDocumentNode<InvoiceDeleteMutation, InvoiceDeleteMutationVariables>;