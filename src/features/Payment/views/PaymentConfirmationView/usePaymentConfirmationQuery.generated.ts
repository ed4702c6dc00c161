/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * Each variable is required, even though a request includes just one of quote and invoice.
 */
export type PaymentConfirmationQueryVariables = Exact<{
  /**
   * Holds the same work object id as invoiceId; the two flags decide which of them is used.
   */
  quoteId: string;
  invoiceId: string;
  /**
   * The caller sets this to the opposite of isInvoice, so exactly one of the two objects is
   * requested.
   */
  isQuote: boolean;
  isInvoice: boolean;
  balanceAdjustmentId: string;
}>;


/**
 * The quote and invoice are optional because their include flags can leave them out, and null when
 * the service returns none. Each payment record has an id and sentAt, but lastDigits exists on
 * just the ACH and credit card members, and brand on the credit card alone. Code has to narrow the
 * union, by __typename or an "in" check, before reading those fields.
 */
export type PaymentConfirmationQuery = { quote?: { id: string, property: { id: string } | null } | null, invoice?: { id: string, properties: { nodes: Array<{ id: string }> }, amounts: { invoiceBalance: number } } | null, paymentRecord:
    | { __typename: 'AchBankPaymentPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'BankTransferPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'BriskoPaymentsACHPaymentRecord', bankName: string | null, lastDigits: string | null, amount: number, tipAmount: number | null, id: string, sentAt: string | null }
    | { __typename: 'BriskoPaymentsCreditCardPaymentRecord', brand: string | null, lastDigits: string | null, amount: number, tipAmount: number | null, id: string, sentAt: string | null }
    | { __typename: 'BriskoPaymentsRefundPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'CashAppPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'CheckPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'CreditCardPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'ETransferPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'OtherPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'PaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'PaypalPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'VenmoPaymentRecord', id: string, sentAt: string | null }
    | { __typename: 'ZellePaymentRecord', id: string, sentAt: string | null }
   | null };

/**
 * Carries the result and variable types into useQuery, so callers needn't name them. TypeScript
 * doesn't compare these types with the text of the query, so both must change together.
 */
export type PaymentConfirmationDocument = TypedDocumentNode<PaymentConfirmationQuery, PaymentConfirmationQueryVariables>;
