/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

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

export type QuoteLineItemsFragment = { id: string, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } };

export type QuotePaymentScheduleFragment = { id: string, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null };

export type QuoteTotalsFragment = { id: string, amounts: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount: { rate: number, type: CostModifierTypeEnum } | null, deposit: { rate: number, type: CostModifierTypeEnum } | null, taxDetails: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null };

export type QuoteLinksFragment = { id: string, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } };

export type QuoteStateFragment = { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, signature: { id: string } | null, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } } & { id: string, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null };

export type QuoteWithLinesFragment = { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, signature: { id: string } | null, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null };
