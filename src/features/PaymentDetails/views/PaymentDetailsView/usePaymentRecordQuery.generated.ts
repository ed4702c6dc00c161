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

export type DevicePlatform =
  | 'ANDROID'
  | 'IOS';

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

export type PaymentAllocationFragment = { amount: number, invoice: { id: string, invoiceNumber: string } | null };

export type PaymentRecordQueryVariables = Exact<{
  balanceAdjustmentId: string;
}>;


export type PaymentRecordQuery = { paymentRecord:
    | { __typename: 'AchBankPaymentPaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'BankTransferPaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'BriskoPaymentsACHPaymentRecord', tipAmount: number | null, transactionId: string | null, transactionStatus: BriskoPaymentTransactionStatus | null, devicePlatform: DevicePlatform | null, terminalReaderType: string | null, bankName: string | null, lastDigits: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, entryDate: string, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null }> }, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'BriskoPaymentsCreditCardPaymentRecord', tipAmount: number | null, transactionId: string | null, transactionStatus: BriskoPaymentTransactionStatus | null, devicePlatform: DevicePlatform | null, terminalReaderType: string | null, brand: string | null, expiry: string | null, lastDigits: string | null, nameOnCard: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, billingAddress: { address1: string | null, address2: string | null, city: string | null, state: string | null, zip: string | null } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, entryDate: string, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null }> }, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'BriskoPaymentsRefundPaymentRecord', devicePlatform: DevicePlatform | null, terminalReaderType: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'CashAppPaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'CheckPaymentRecord', checkNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'CreditCardPaymentRecord', ccTransactionNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'ETransferPaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'OtherPaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'PaymentRecord', id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'PaypalPaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'VenmoPaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
    | { __typename: 'ZellePaymentRecord', confirmationNumber: string | null, id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, details: string | null, entryDate: string, paymentOrigin: PaymentOrigin | null, paymentType: PaymentType | null, sentAt: string | null, allocations: { nodes: Array<{ __typename: 'InvoicePaymentRecordAllocation', amount: number, invoice: { id: string, invoiceNumber: string } | null }> } | null, client: { id: string } | null, invoice: { id: string, invoiceNumber: string, properties: { nodes: Array<{ id: string }> } } | null, quote: { id: string, quoteNumber: string, property: { id: string } | null } | null }
   | null };

export type PaymentRecordDocument = TypedDocumentNode<PaymentRecordQuery, PaymentRecordQueryVariables>;