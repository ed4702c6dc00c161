/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentTransactionStatus =
  | 'DISPUTED'
  | 'FAILED'
  | 'IN_DISPUTE'
  | 'PARTIALLY_REFUNDED'
  | 'PENDING'
  | 'REFUNDED'
  | 'SUCCEEDED';

export type InvoiceCreatePaymentRecordInput = {
  adjustmentType: PaymentRecordAdjustmentType;
  amount: number;
  entryDate: string;
  invoiceId: string;
  paymentDetails: OfflinePaymentDetailsInput;
  paymentOrigin: OfflinePaymentOrigin;
};

export type InvoiceStatusTypeEnum =
  | 'AWAITING_PAYMENT'
  | 'BAD_DEBT'
  | 'DRAFT'
  | 'PAID'
  | 'PAST_DUE'
  | 'SENT_NOT_DUE';

export type NumberedPaymentDetails = {
  ccTransactionNumber?: string | null | undefined;
  checkNumber?: string | null | undefined;
  confirmationNumber?: string | null | undefined;
  details?: string | null | undefined;
};

/** Contains one field, which says how the client has paid. */
export type OfflinePaymentDetailsInput = {
  achBankPaymentPaymentDetails?: NumberedPaymentDetails | null | undefined;
  bankTransferPaymentDetails?: NumberedPaymentDetails | null | undefined;
  cashAppPaymentDetails?: NumberedPaymentDetails | null | undefined;
  cashPaymentDetails?: NumberedPaymentDetails | null | undefined;
  checkPaymentDetails?: NumberedPaymentDetails | null | undefined;
  creditCardPaymentDetails?: NumberedPaymentDetails | null | undefined;
  eTransferPaymentDetails?: NumberedPaymentDetails | null | undefined;
  moneyOrderPaymentDetails?: NumberedPaymentDetails | null | undefined;
  otherPaymentDetails?: NumberedPaymentDetails | null | undefined;
  paypalPaymentDetails?: NumberedPaymentDetails | null | undefined;
  venmoPaymentDetails?: NumberedPaymentDetails | null | undefined;
  zellePaymentDetails?: NumberedPaymentDetails | null | undefined;
};

export type OfflinePaymentOrigin =
  | 'API_ORIGIN'
  | 'UNKNOWN_ORIGIN';

/** Describes the reader or phone that has read the card. */
export type PaymentMetadataInput = {
  devicePlatform?: string | null | undefined;
  terminalReaderType?: string | null | undefined;
};

export type PaymentOrigin =
  | 'API_ORIGIN'
  | 'CLIENT_ONLINE_ORIGIN'
  | 'EMPLOYEE_ONLINE_ORIGIN'
  | 'EWALLET_ORIGIN'
  | 'MOBILE_ORIGIN'
  | 'SWIPE_ORIGIN'
  | 'SYSTEM_GENERATED'
  | 'TERMINAL_ORIGIN';

export type PaymentRecordAdjustmentType =
  | 'DEPOSIT'
  | 'PAYMENT'
  | 'REFUND';

export type PaymentType =
  | 'ACH_BANK_PAYMENT'
  | 'BANK_TRANSFER'
  | 'BRISKO_PAYMENTS'
  | 'CASH'
  | 'CASH_APP'
  | 'CHEQUE'
  | 'CONSUMER_FINANCING'
  | 'CREDIT_CARD'
  | 'EPAYMENT'
  | 'E_TRANSFER'
  | 'MONEY_ORDER'
  | 'PAYPAL'
  | 'VENMO'
  | 'ZELLE';

export type QuoteCreatePaymentRecordInput = {
  amount: number;
  entryDate: string;
  paymentDetails: OfflinePaymentDetailsInput;
  paymentOrigin: OfflinePaymentOrigin;
  quoteId: string;
};

export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type MadePayment_AchBankPaymentPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_BankTransferPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_BriskoPaymentsAchPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_BriskoPaymentsCreditCardPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_BriskoPaymentsRefundPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_CashAppPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_CheckPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_CreditCardPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_ETransferPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_OtherPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_PaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_PaypalPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_VenmoPaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePayment_ZellePaymentRecord_Fragment = { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null };

export type MadePaymentFragment =
  | MadePayment_AchBankPaymentPaymentRecord_Fragment
  | MadePayment_BankTransferPaymentRecord_Fragment
  | MadePayment_BriskoPaymentsAchPaymentRecord_Fragment
  | MadePayment_BriskoPaymentsCreditCardPaymentRecord_Fragment
  | MadePayment_BriskoPaymentsRefundPaymentRecord_Fragment
  | MadePayment_CashAppPaymentRecord_Fragment
  | MadePayment_CheckPaymentRecord_Fragment
  | MadePayment_CreditCardPaymentRecord_Fragment
  | MadePayment_ETransferPaymentRecord_Fragment
  | MadePayment_OtherPaymentRecord_Fragment
  | MadePayment_PaymentRecord_Fragment
  | MadePayment_PaypalPaymentRecord_Fragment
  | MadePayment_VenmoPaymentRecord_Fragment
  | MadePayment_ZellePaymentRecord_Fragment
;

export type CreatePaymentMutationVariables = Exact<{
  amount: string;
  tipAmount?: string | null | undefined;
  attachedToId: string;
  attachedToType: string;
  paymentType: string;
  paymentOrigin: string;
  briskoPaymentsPaymentMethodId?: string | null | undefined;
  paymentMethodId?: string | null | undefined;
  metadata?: PaymentMetadataInput | null | undefined;
}>;


export type CreatePaymentMutation = { createPayment: { success: boolean | null, paymentIntentId: string | null, clientSecret: string | null, errors: Array<{ message: string }>, paymentRecord:
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
     | null } | null };

export type ConfirmPaymentMutationVariables = Exact<{
  paymentIntentId: string | number;
}>;


export type ConfirmPaymentMutation = { confirmPayment: { errors: Array<{ message: string }>, paymentRecord:
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
     | null } | null };

export type AchPaymentMutationVariables = Exact<{
  amount: string;
  tipAmount?: string | null | undefined;
  attachedToId: string;
  attachedToType: string;
  paymentMethodUuid: string;
}>;


export type AchPaymentMutation = { achPayment: { errors: Array<{ message: string }>, paymentRecord:
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
      | { id: string, client: { emails: Array<{ address: string, primary: boolean }> } | null }
     | null } | null };

export type InvoiceCreatePaymentRecordMutationVariables = Exact<{
  input: InvoiceCreatePaymentRecordInput;
}>;


export type InvoiceCreatePaymentRecordMutation = { data: { paymentRecord:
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
     | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type QuoteCreatePaymentRecordMutationVariables = Exact<{
  input: QuoteCreatePaymentRecordInput;
}>;


export type QuoteCreatePaymentRecordMutation = { data: { paymentRecord:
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
     | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type FoundPayment_AchBankPaymentPaymentRecord_Fragment = { __typename: 'AchBankPaymentPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_BankTransferPaymentRecord_Fragment = { __typename: 'BankTransferPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_BriskoPaymentsAchPaymentRecord_Fragment = { __typename: 'BriskoPaymentsACHPaymentRecord', lastDigits?: string | null, id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_BriskoPaymentsCreditCardPaymentRecord_Fragment = { __typename: 'BriskoPaymentsCreditCardPaymentRecord', lastDigits?: string | null, id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_BriskoPaymentsRefundPaymentRecord_Fragment = { __typename: 'BriskoPaymentsRefundPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_CashAppPaymentRecord_Fragment = { __typename: 'CashAppPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_CheckPaymentRecord_Fragment = { __typename: 'CheckPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_CreditCardPaymentRecord_Fragment = { __typename: 'CreditCardPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_ETransferPaymentRecord_Fragment = { __typename: 'ETransferPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_OtherPaymentRecord_Fragment = { __typename: 'OtherPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_PaymentRecord_Fragment = { __typename: 'PaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_PaypalPaymentRecord_Fragment = { __typename: 'PaypalPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_VenmoPaymentRecord_Fragment = { __typename: 'VenmoPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPayment_ZellePaymentRecord_Fragment = { __typename: 'ZellePaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string };

export type FoundPaymentFragment =
  | FoundPayment_AchBankPaymentPaymentRecord_Fragment
  | FoundPayment_BankTransferPaymentRecord_Fragment
  | FoundPayment_BriskoPaymentsAchPaymentRecord_Fragment
  | FoundPayment_BriskoPaymentsCreditCardPaymentRecord_Fragment
  | FoundPayment_BriskoPaymentsRefundPaymentRecord_Fragment
  | FoundPayment_CashAppPaymentRecord_Fragment
  | FoundPayment_CheckPaymentRecord_Fragment
  | FoundPayment_CreditCardPaymentRecord_Fragment
  | FoundPayment_ETransferPaymentRecord_Fragment
  | FoundPayment_OtherPaymentRecord_Fragment
  | FoundPayment_PaymentRecord_Fragment
  | FoundPayment_PaypalPaymentRecord_Fragment
  | FoundPayment_VenmoPaymentRecord_Fragment
  | FoundPayment_ZellePaymentRecord_Fragment
;

export type InvoicePaymentsQueryVariables = Exact<{
  id: string;
  after?: string | null | undefined;
  isSearching: boolean;
}>;


export type InvoicePaymentsQuery = { invoice: { id: string, invoiceStatus: InvoiceStatusTypeEnum, amounts: { invoiceBalance: number }, consumerFinancing: { isFinanced: boolean } | null, paymentRecords: { nodes: Array<
        | { __typename: 'AchBankPaymentPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BankTransferPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BriskoPaymentsACHPaymentRecord', lastDigits?: string | null, id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BriskoPaymentsCreditCardPaymentRecord', lastDigits?: string | null, id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BriskoPaymentsRefundPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'CashAppPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'CheckPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'CreditCardPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'ETransferPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'OtherPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'PaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'PaypalPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'VenmoPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'ZellePaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
      >, pageInfo: { hasNextPage: boolean, endCursor: string | null } } } | null };

export type QuotePaymentsQueryVariables = Exact<{
  id: string;
  after?: string | null | undefined;
  isSearching: boolean;
  canViewBills: boolean;
}>;


export type QuotePaymentsQuery = { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, jobs?: { nodes: Array<{ id: string, createdAt: string, invoices: { nodes: Array<{ id: string, invoiceNumber: string }> } }> }, amounts: { outstandingDepositAmount: number }, depositRecords: { nodes: Array<
        | { __typename: 'AchBankPaymentPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BankTransferPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BriskoPaymentsACHPaymentRecord', lastDigits?: string | null, id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BriskoPaymentsCreditCardPaymentRecord', lastDigits?: string | null, id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'BriskoPaymentsRefundPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'CashAppPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'CheckPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'CreditCardPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'ETransferPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'OtherPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'PaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'PaypalPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'VenmoPaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
        | { __typename: 'ZellePaymentRecord', id: string, adjustmentType?: PaymentRecordAdjustmentType, amount?: number, tipAmount?: number | null, paymentType?: PaymentType | null, paymentOrigin?: PaymentOrigin | null, briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null, entryDate?: string }
      >, pageInfo: { hasNextPage: boolean, endCursor: string | null } } } | null };

export type PaidQuoteQueryVariables = Exact<{
  quoteId: string;
}>;


export type PaidQuoteQuery = { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, amounts: { total: number } } | null };

export type ApprovePaidQuoteMutationVariables = Exact<{
  quoteId: string;
}>;


export type ApprovePaidQuoteMutation = { quoteApprove: { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null } | null, userErrors: Array<{ message: string }> } };

export type CreatePaymentDocument = TypedDocumentNode<CreatePaymentMutation, CreatePaymentMutationVariables>;
export type ConfirmPaymentDocument = TypedDocumentNode<ConfirmPaymentMutation, ConfirmPaymentMutationVariables>;
export type AchPaymentDocument = TypedDocumentNode<AchPaymentMutation, AchPaymentMutationVariables>;
export type InvoiceCreatePaymentRecordDocument = TypedDocumentNode<InvoiceCreatePaymentRecordMutation, InvoiceCreatePaymentRecordMutationVariables>;
export type QuoteCreatePaymentRecordDocument = TypedDocumentNode<QuoteCreatePaymentRecordMutation, QuoteCreatePaymentRecordMutationVariables>;
export type InvoicePaymentsDocument = TypedDocumentNode<InvoicePaymentsQuery, InvoicePaymentsQueryVariables>;
export type QuotePaymentsDocument = TypedDocumentNode<QuotePaymentsQuery, QuotePaymentsQueryVariables>;
export type PaidQuoteDocument = TypedDocumentNode<PaidQuoteQuery, PaidQuoteQueryVariables>;
export type ApprovePaidQuoteDocument = TypedDocumentNode<ApprovePaidQuoteMutation, ApprovePaidQuoteMutationVariables>;