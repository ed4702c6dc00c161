/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * Carries the processor's id of the card and no card number or expiry. These fields have to agree
 * with what usePaymentMethodCreate sends.
 */
export type BriskoPaymentsPaymentMethodCreateInput = {
  defaultMethod: boolean;
  stripePaymentMethodId: string;
  vaultOrigin: VaultOrigin;
};

export type VaultOrigin =
  | 'API_ORIGIN';

export type BriskoPaymentsPaymentMethodCreateMutationVariables = Exact<{
  clientId: string;
  input: BriskoPaymentsPaymentMethodCreateInput;
}>;


/**
 * The payload and the payment method inside it can both be null, and a refusal is listed in
 * userErrors. Check all three before reading the uuid.
 */
export type BriskoPaymentsPaymentMethodCreateMutation = { briskoPaymentsPaymentMethodCreate: { briskoPaymentsPaymentMethod: { uuid: string, brand: string, last4: string, expiryMonth: number, expiryYear: number, expired: boolean, expiringSoon: boolean, fingerprint: string, defaultMethod: boolean } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

/**
 * Ties the result to the variables, so that useMutation infers both from the document alone.
 */
export type BriskoPaymentsPaymentMethodCreateDocument = TypedDocumentNode<BriskoPaymentsPaymentMethodCreateMutation, BriskoPaymentsPaymentMethodCreateMutationVariables>;
