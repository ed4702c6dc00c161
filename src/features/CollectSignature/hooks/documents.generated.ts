/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type JobCollectSignatureMutationVariables = Exact<{
  objectId: string;
  signature: string;
  hasAmount: boolean;
}>;


export type JobCollectSignatureMutation = { data: { data: { id: string, total?: number | null, signatures: { nodes: Array<{ id: string, imageUrl: string }> } } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type QuoteCollectSignatureMutationVariables = Exact<{
  objectId: string;
  signature: string;
  hasAmount: boolean;
}>;


export type QuoteCollectSignatureMutation = { data: { data: { id: string, amounts?: { total: number }, signature: { id: string, imageUrl: string } | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type InvoiceCollectSignatureMutationVariables = Exact<{
  objectId: string;
  signature: string;
}>;


export type InvoiceCollectSignatureMutation = { data: { data: { id: string, signatures: { nodes: Array<{ id: string, imageUrl: string }> } } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type QuoteRemoveSignatureMutationVariables = Exact<{
  objectId: string;
}>;


export type QuoteRemoveSignatureMutation = { data: { quote: { id: string, signature: { id: string } | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type JobSignaturesQueryVariables = Exact<{
  objectId: string;
  hasAmount: boolean;
}>;


export type JobSignaturesQuery = { record: { id: string, total?: number | null, signatures: { nodes: Array<{ id: string, imageUrl: string }> } } | null };

export type InvoiceSignaturesQueryVariables = Exact<{
  objectId: string;
}>;


export type InvoiceSignaturesQuery = { record: { id: string, signatures: { nodes: Array<{ id: string, imageUrl: string }> } } | null };

export type QuoteSignatureQueryVariables = Exact<{
  objectId: string;
  hasAmount: boolean;
}>;


export type QuoteSignatureQuery = { record: { id: string, amounts?: { total: number }, signature: { id: string, imageUrl: string } | null } | null };

export type JobCollectSignatureDocument = TypedDocumentNode<JobCollectSignatureMutation, JobCollectSignatureMutationVariables>;
export type QuoteCollectSignatureDocument = TypedDocumentNode<QuoteCollectSignatureMutation, QuoteCollectSignatureMutationVariables>;
export type InvoiceCollectSignatureDocument = TypedDocumentNode<InvoiceCollectSignatureMutation, InvoiceCollectSignatureMutationVariables>;
export type QuoteRemoveSignatureDocument = TypedDocumentNode<QuoteRemoveSignatureMutation, QuoteRemoveSignatureMutationVariables>;
export type JobSignaturesDocument = TypedDocumentNode<JobSignaturesQuery, JobSignaturesQueryVariables>;
export type InvoiceSignaturesDocument = TypedDocumentNode<InvoiceSignaturesQuery, InvoiceSignaturesQueryVariables>;
export type QuoteSignatureDocument = TypedDocumentNode<QuoteSignatureQuery, QuoteSignatureQueryVariables>;