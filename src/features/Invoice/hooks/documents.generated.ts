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

export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type InvoiceStatusTypeEnum =
  | 'AWAITING_PAYMENT'
  | 'BAD_DEBT'
  | 'DRAFT'
  | 'PAID'
  | 'PAST_DUE'
  | 'SENT_NOT_DUE';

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

export type TaxCalculationMethodType =
  | 'EXCLUSIVE'
  | 'INCLUSIVE';

export type InvoiceAmountsFragment = { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number };

export type InvoiceFragment = { id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, createdAt: string, subject: string | null, issuedDate: string | null, dueDate: string | null, invoiceNet: number | null, message: string | null, contractDisclaimer: string | null, allowReviewRequest: boolean, nextDateToSendReviewSms: string | null, taxCalculationMethod: TaxCalculationMethodType, client: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, smsAllowed: boolean, primary: boolean, normalizedPhoneNumber: string | null, friendly: string }> }, billingAddress: { city: string | null, postalCode: string | null, province: string | null, street: string | null, name: string | null } | null, properties: { nodes: Array<{ id: string, name: string | null, address: { id: string, street: string | null, city: string | null, province: string | null, postalCode: string | null } }> }, customFields: Array<
    | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
  >, salesperson: { id: string, name: { full: string } } | null, paymentSettings: { allowPortelloAchPayments: boolean, allowPortelloCreditCardPayments: boolean, allowPartialPayments: boolean } | null, clientViewOptions: { showLineItemTotalCosts: boolean, showLineItemUnitCosts: boolean, showLineItemQty: boolean, showTotals: boolean } | null, scheduledInvoice: { id: string, ratio: number | null, description: string | null, isDeposit: boolean, amount?: number, progressInvoicingSchedule: { id: string, mode: string, totalAmount?: number | null } | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null, request: { id: string, title: string | null } | null, quote: { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } } | null }> }, notes?: { totalCount: number, nodes: Array<
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
    > }, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } } & { amounts?: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, paymentRecords?: { nodes: Array<
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
    > }, consumerFinancing?: { offerValidUntil: string | null, isFinanced: boolean, approvedLoanAmount: number | null } | null };

export type InvoiceQueryVariables = Exact<{
  invoiceId: string;
  canViewInvoiceNotes: boolean;
  canViewJobs: boolean;
  canViewPricing: boolean;
}>;


export type InvoiceQuery = { invoice: { id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, createdAt: string, subject: string | null, issuedDate: string | null, dueDate: string | null, invoiceNet: number | null, message: string | null, contractDisclaimer: string | null, allowReviewRequest: boolean, nextDateToSendReviewSms: string | null, taxCalculationMethod: TaxCalculationMethodType, client: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, smsAllowed: boolean, primary: boolean, normalizedPhoneNumber: string | null, friendly: string }> }, billingAddress: { city: string | null, postalCode: string | null, province: string | null, street: string | null, name: string | null } | null, properties: { nodes: Array<{ id: string, name: string | null, address: { id: string, street: string | null, city: string | null, province: string | null, postalCode: string | null } }> }, customFields: Array<
      | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
    >, salesperson: { id: string, name: { full: string } } | null, paymentSettings: { allowPortelloAchPayments: boolean, allowPortelloCreditCardPayments: boolean, allowPartialPayments: boolean } | null, clientViewOptions: { showLineItemTotalCosts: boolean, showLineItemUnitCosts: boolean, showLineItemQty: boolean, showTotals: boolean } | null, scheduledInvoice: { id: string, ratio: number | null, description: string | null, isDeposit: boolean, amount?: number, progressInvoicingSchedule: { id: string, mode: string, totalAmount?: number | null } | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null, request: { id: string, title: string | null } | null, quote: { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } } | null }> }, notes?: { totalCount: number, nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > }, amounts?: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, paymentRecords?: { nodes: Array<
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, tipAmount: number | null, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null, refunds: { nodes: Array<{ id: string, amount: number, tipAmount: number | null, allocations: { nodes: Array<{ amount: number, invoice: { id: string } | null }> } | null }> } }
      > }, consumerFinancing?: { offerValidUntil: string | null, isFinanced: boolean, approvedLoanAmount: number | null } | null, lineItems: { nodes: Array<{ date: string | null, originalCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null, jobLineItem?: { id: string, cost?: number | null } | null }> } } | null };

export type InvoiceRemoveTaxRateMutationVariables = Exact<{
  invoiceId: string;
  taxRateId: string;
}>;


export type InvoiceRemoveTaxRateMutation = { data: { userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceDocument = TypedDocumentNode<InvoiceQuery, InvoiceQueryVariables>;
export type InvoiceRemoveTaxRateDocument = TypedDocumentNode<InvoiceRemoveTaxRateMutation, InvoiceRemoveTaxRateMutationVariables>;