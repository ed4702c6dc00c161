/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BillingFrequencyEnum =
  | 'NEVER'
  | 'ON_COMPLETION'
  | 'PERIODIC'
  | 'PER_VISIT';

export type BillingStrategy =
  | 'FIXED_PRICE'
  | 'VISIT_BASED';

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

export type VisitStatusTypeEnum =
  | 'ACTIVE'
  | 'COMPLETED'
  | 'LATE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type JobVisitFragment = { id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum };

export type JobVisitsFragment = { lateVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, todayVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, unscheduledVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, upcomingVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, completeVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> } };

export type JobQueryVariables = Exact<{
  jobId: string;
  canViewJobForms: boolean;
  canViewJobNotes: boolean;
  canViewJobRequest: boolean;
  canViewJobQuote: boolean;
  canViewJobInvoice: boolean;
  canViewPricing: boolean;
  canViewVisits: boolean;
  canViewJobPaymentRecords: boolean;
}>;


export type JobQuery = { account: { id: string, jobFormsSettings: { id: string, enabled: boolean } | null }, job: { id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, instructions: string | null, total?: number | null, startAt: string | null, endAt: string | null, completedAt: string | null, bookingConfirmationSentAt: string | null, allowReviewRequest: boolean, nextDateToSendReviewSms: string | null, billingType: BillingStrategy, defaultVisitTitle: string | null, client: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, property: { id: string, name: string | null, taxRate?: { id: string, name: string, label: string, tax: number } | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } } | null, salesperson: { id: string, name: { full: string } } | null, customFields: Array<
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
    >, forms?: { nodes: Array<{ id: string, name: string }> }, arrivalWindow: { id: string, duration: number, centeredOnStartTime: boolean } | null, visitSchedule: { startDate: string | null, recurrenceSchedule: { friendly: string } | null } | null, totalVisits: { totalCount: number }, visitsInfo: { incompleteTotal: number }, request?: { id: string, title: string | null } | null, quote?: { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } } & { taxRate?: { id: string, name: string, label: string, tax: number } | null, discount?: { rate: number, type: CostModifierTypeEnum } | null, unallocatedDepositRecords?: { nodes: Array<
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
        > }, consumerFinancing?: { offerValidUntil: string | null, isFinanced: boolean, approvedLoanAmount: number | null } | null } | null, invoiceSchedule: { scheduleSummary: string | null, billingFrequency: BillingFrequencyEnum | null } | null, invoices?: { nodes: Array<{ id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, updatedAt: string, amounts?: { total: number, subtotal: number } }> }, progressInvoicingSchedule?: { id: string, mode: string, taxAmount: number | null, discountAmount: number | null, scheduledInvoices: { nodes: Array<{ id: string, amount: number, ratio: number | null, description: string | null, isDeposit: boolean, invoice: { id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, dueDate: string | null, amounts: { subtotal: number, total: number, invoiceBalance: number } } | null }> } } | null, paymentRecords?: { nodes: Array<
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
      > }, notes?: { totalCount: number, nodes: Array<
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
      > }, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } } & { lateVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, todayVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, unscheduledVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, upcomingVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, completeVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> } } | null };

export type JobDocument = TypedDocumentNode<JobQuery, JobQueryVariables>;