/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * The `never` values mean that no variable can be passed by name.
 */
export type CardReaderConnectionTokenQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both the object and the secret can be null, so a caller checks both: `sendConnectionToken` sends
 * the reader nothing without a secret.
 */
export type CardReaderConnectionTokenQuery = { cardReaderConnectionToken: { secret: string | null } | null };

export type CardReaderLocationMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Errors arrive beside a nullable id, so a response can come back and still bring no location.
 */
export type CardReaderLocationMutation = { cardReaderLocation: { locationId: string | null, errors: Array<{ message: string, path: Array<string> }> } | null };

export type PaymentCaptureMutationVariables = Exact<{
  /**
   * GraphQL's `ID` takes a string or a number as input, but comes back as a string.
   */
  paymentIntentId: string | number;
}>;


/**
 * A null `paymentCapture` makes `captureIntent` send the request a second time, whereas an object
 * counts as the first request's answer, even with `errors` in it. The union's members have the
 * same shape, so a caller learns no more than an id or null.
 */
export type PaymentCaptureMutation = { paymentCapture: { success: boolean | null, errors: Array<{ message: string, path: Array<string> }>, paymentRecord:
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
      | { id: string }
     | null } | null };

export type BriskoPaymentsIosTapToPayConsentMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * `data` is the alias that the mutation gives its field, so in an Apollo result the consent sits
 * under `data.data`.
 */
export type BriskoPaymentsIosTapToPayConsentMutation = { data: { tosConsentUpdated: boolean | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type TapToPayConfigurationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The provider context and the company details can be null, while the account's own id and name
 * can't.
 */
export type TapToPayConfigurationQuery = { stripeProviderContext: { stripeAccountId: string | null } | null, account: { id: string, name: string, companyDetails: { name: string | null } | null } };

/**
 * Carries the result and variable types together, so that Apollo infers both from the document
 * alone.
 */
export type CardReaderConnectionTokenDocument = TypedDocumentNode<CardReaderConnectionTokenQuery, CardReaderConnectionTokenQueryVariables>;
export type CardReaderLocationDocument = TypedDocumentNode<CardReaderLocationMutation, CardReaderLocationMutationVariables>;
export type PaymentCaptureDocument = TypedDocumentNode<PaymentCaptureMutation, PaymentCaptureMutationVariables>;
export type BriskoPaymentsIosTapToPayConsentDocument = TypedDocumentNode<BriskoPaymentsIosTapToPayConsentMutation, BriskoPaymentsIosTapToPayConsentMutationVariables>;
export type TapToPayConfigurationDocument = TypedDocumentNode<TapToPayConfigurationQuery, TapToPayConfigurationQueryVariables>;
