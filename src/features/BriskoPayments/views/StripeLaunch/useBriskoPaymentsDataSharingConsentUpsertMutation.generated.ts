/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsDataSharingConsentUpsertInput = {
  consented: boolean;
};

export type BriskoPaymentsDataSharingConsentUpsertMutationVariables = Exact<{
  input: BriskoPaymentsDataSharingConsentUpsertInput;
}>;


export type BriskoPaymentsDataSharingConsentUpsertMutation = { data: { briskoPaymentsDataSharingConsent: { id: string, consentedAt: string | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type BriskoPaymentsDataSharingConsentUpsertDocument = TypedDocumentNode<BriskoPaymentsDataSharingConsentUpsertMutation, BriskoPaymentsDataSharingConsentUpsertMutationVariables>;