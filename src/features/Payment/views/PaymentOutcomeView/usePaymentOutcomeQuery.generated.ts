/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type PaymentOutcomeQueryVariables = Exact<{
  quoteId: string;
  invoiceId: string;
  isQuote: boolean;
  isInvoice: boolean;
}>;


export type PaymentOutcomeQuery = { quote?: { id: string, previewUrl: string | null, property: { id: string } | null } | null, quoteBriskoPaymentsSetting?: { enabled: boolean } | null, invoice?: { id: string, previewUrl: string | null, properties: { nodes: Array<{ id: string }> } } | null, invoiceBriskoPaymentsSetting?: { enabled: boolean } | null };

export type PaymentOutcomeDocument = TypedDocumentNode<PaymentOutcomeQuery, PaymentOutcomeQueryVariables>;