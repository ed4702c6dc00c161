/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * The values that quoteStatus can take in the query result below.
 */
export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type PaymentOverlayQueryVariables = Exact<{
  workObjectId: string;
  isInvoice: boolean;
  isQuote: boolean;
  clientId: string;
}>;


/**
 * The invoice and the quote are optional as well as nullable: the field is absent if its flag was
 * false, and null if the server returned nothing for it. The amount to pay sits in a different
 * field for each, invoiceBalance or outstandingDepositAmount. Check __typename on a payment method
 * before reading brand or bankName, as each exists on one variant only.
 */
export type PaymentOverlayQuery = { invoice?: { id: string, invoiceNumber: string, subject: string | null, amounts: { invoiceBalance: number } } | null, quote?: { id: string, quoteNumber: string, title: string | null, quoteStatus: QuoteStatusTypeEnum, amounts: { outstandingDepositAmount: number } } | null, client: { id: string, name: string, emails: Array<{ id: string, address: string, primary: boolean }>, billingAddress: { street1: string | null, street2: string | null, city: string | null, province: string | null, postalCode: string | null, country: string | null } | null } | null, feature: { id: string, enabled: boolean } | null, accountFeatureFlag: { enabled: boolean } | null, briskoPaymentsDialogSettings: { stripeKey: string | null } | null, briskoPaymentsManagedAccount: { acceptedTtpIosTos: boolean | null } | null, autoSendEmailReceipt: { enabled: boolean } | null, paymentMethods: { nodes: Array<
      | { __typename: 'BankAccountPaymentMethod', uuid: string, bankName: string, last4: string, defaultMethod: boolean }
      | { __typename: 'CreditCardPaymentMethod', uuid: string, brand: string, last4: string, expiryMonth: number, expiryYear: number, expired: boolean, expiringSoon: boolean, fingerprint: string, defaultMethod: boolean }
    > } | null };

/**
 * Lets useQuery infer the type of the data and check the variables without type arguments.
 */
export type PaymentOverlayDocument = TypedDocumentNode<PaymentOverlayQuery, PaymentOverlayQueryVariables>;
