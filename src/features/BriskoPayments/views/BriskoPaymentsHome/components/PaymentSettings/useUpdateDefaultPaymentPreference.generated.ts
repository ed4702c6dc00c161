/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsDefaultPaymentPreference =
  | 'ACH'
  | 'ACH_AND_CREDIT_CARD'
  | 'CREDIT_CARD';

export type InvoiceOrQuote =
  | 'INVOICE'
  | 'INVOICE_AND_QUOTE'
  | 'QUOTE';

export type BriskoPaymentsUpdateDefaultPaymentPreferenceMutationVariables = Exact<{
  objectType: InvoiceOrQuote;
  preference: BriskoPaymentsDefaultPaymentPreference;
}>;


export type BriskoPaymentsUpdateDefaultPaymentPreferenceMutation = { briskoPaymentsUpdateDefaultPaymentPreference: { success: boolean | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type BriskoPaymentsUpdateDefaultPaymentPreferenceDocument = TypedDocumentNode<BriskoPaymentsUpdateDefaultPaymentPreferenceMutation, BriskoPaymentsUpdateDefaultPaymentPreferenceMutationVariables>;