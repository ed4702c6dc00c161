/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type InvoiceOrigin =
  | 'JOB_CLOSE_MOBILE'
  | 'MODULAR_ONBOARDING_MOBILE'
  | 'NEW_MOBILE'
  | 'VISIT_CLOSE_MOBILE';

export type InvoiceCreateFromJobMutationVariables = Exact<{
  jobId: string;
  origin: InvoiceOrigin;
  scheduledInvoiceId?: string | null | undefined;
}>;


export type InvoiceCreateFromJobMutation = { data: { invoice: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceCreateFromJobDocument = TypedDocumentNode<InvoiceCreateFromJobMutation, InvoiceCreateFromJobMutationVariables>;