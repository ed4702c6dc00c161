/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type BriskoPaymentTransactionStatus =
  | 'DISPUTED'
  | 'FAILED'
  | 'IN_DISPUTE'
  | 'PARTIALLY_REFUNDED'
  | 'PENDING'
  | 'REFUNDED'
  | 'SUCCEEDED';

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type PaymentRecordAdjustmentType =
  | 'DEPOSIT'
  | 'PAYMENT'
  | 'REFUND';

export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type LineItemImageFragment = { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string };

export type LineItem_InvoiceLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean };

export type LineItem_JobLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean };

export type LineItem_QuoteLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean };

export type LineItem_RequestLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean };

export type LineItemFragment =
  | LineItem_InvoiceLineItem_Fragment
  | LineItem_JobLineItem_Fragment
  | LineItem_QuoteLineItem_Fragment
  | LineItem_RequestLineItem_Fragment
;

export type JobLineItemsFragment = { id: string, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } };

export type InvoiceLineItemsFragment = { id: string, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } };

export type LinkedRequestFragment = { id: string, title: string | null };

export type LinkedQuoteFragment = { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null } & { amounts?: { total: number } };

export type LinkedJobFragment = { id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null } & { total?: number | null };

export type SharedTaxDetailsFragment = { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null };

export type FinancedFragmentFragment = { offerValidUntil: string | null, isFinanced: boolean, approvedLoanAmount: number | null };

export type InvoicePayment_AchBankPaymentPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_BankTransferPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_BriskoPaymentsAchPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_BriskoPaymentsCreditCardPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_BriskoPaymentsRefundPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_CashAppPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_CheckPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_CreditCardPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_ETransferPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_OtherPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_PaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_PaypalPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_VenmoPaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePayment_ZellePaymentRecord_Fragment = { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } };

export type InvoicePaymentFragment =
  | InvoicePayment_AchBankPaymentPaymentRecord_Fragment
  | InvoicePayment_BankTransferPaymentRecord_Fragment
  | InvoicePayment_BriskoPaymentsAchPaymentRecord_Fragment
  | InvoicePayment_BriskoPaymentsCreditCardPaymentRecord_Fragment
  | InvoicePayment_BriskoPaymentsRefundPaymentRecord_Fragment
  | InvoicePayment_CashAppPaymentRecord_Fragment
  | InvoicePayment_CheckPaymentRecord_Fragment
  | InvoicePayment_CreditCardPaymentRecord_Fragment
  | InvoicePayment_ETransferPaymentRecord_Fragment
  | InvoicePayment_OtherPaymentRecord_Fragment
  | InvoicePayment_PaymentRecord_Fragment
  | InvoicePayment_PaypalPaymentRecord_Fragment
  | InvoicePayment_VenmoPaymentRecord_Fragment
  | InvoicePayment_ZellePaymentRecord_Fragment
;
