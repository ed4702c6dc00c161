/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type CustomFieldAreaInput = {
  length?: number | null | undefined;
  width?: number | null | undefined;
};

export type CustomFieldLinkInput = {
  text?: string | null | undefined;
  url?: string | null | undefined;
};

/** What a form sends of one field: the value of its kind. */
export type CustomFieldValueInput = {
  customFieldConfigurationId: string;
  valueArea?: CustomFieldAreaInput | null | undefined;
  valueDropdown?: string | null | undefined;
  valueLink?: CustomFieldLinkInput | null | undefined;
  valueNumeric?: number | null | undefined;
  valueText?: string | null | undefined;
  valueTrueFalse?: boolean | null | undefined;
};

export type DiscountInput = {
  discountRate: number;
  discountType: CostModifierTypeEnum;
};

export type InvoiceCreateInput = {
  allowPartialPayments?: boolean | null | undefined;
  allowPortelloAchPayments?: boolean | null | undefined;
  allowPortelloCreditCardPayments?: boolean | null | undefined;
  allowReviewRequest?: boolean | null | undefined;
  clientId: string;
  contractDisclaimer?: string | null | undefined;
  customFields?: Array<CustomFieldValueInput> | null | undefined;
  depositIds?: Array<string> | null | undefined;
  discount?: DiscountInput | null | undefined;
  dueDetails?: InvoiceDueDetails | null | undefined;
  issuedDate?: string | null | undefined;
  jobId?: string | null | undefined;
  lineItems: Array<InvoiceCreateLineItemInput>;
  message?: string | null | undefined;
  origin: InvoiceOrigin;
  salespersonId?: string | null | undefined;
  subject?: string | null | undefined;
  tax?: InvoiceCreateTaxInput | null | undefined;
  visitIds?: Array<string> | null | undefined;
};

/** A line item with its total `cost`. The service calculates the unit price. */
export type InvoiceCreateLineItemInput = {
  category?: ProductsAndServicesCategory | null | undefined;
  cost?: number | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  jobLineItemId?: string | null | undefined;
  name: string;
  quantity?: number | null | undefined;
  taxable?: boolean | null | undefined;
};

export type InvoiceCreateTaxInput = {
  taxCalculationMethod: TaxCalculationMethodType;
  taxRateId?: string | null | undefined;
};

/** Either the days to pay or the due date. */
export type InvoiceDueDetails = {
  dueDate?: string | null | undefined;
  invoiceNet?: number | null | undefined;
};

export type InvoiceOrigin =
  | 'JOB_CLOSE_MOBILE'
  | 'MODULAR_ONBOARDING_MOBILE'
  | 'NEW_MOBILE'
  | 'VISIT_CLOSE_MOBILE';

export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type TaxCalculationMethodType =
  | 'EXCLUSIVE'
  | 'INCLUSIVE';

export type CreatedInvoiceFragment = { id: string, invoiceNumber: string, allowReviewRequest: boolean, contractDisclaimer: string | null, previewUrl: string | null, client: { id: string, name: string }, properties: { nodes: Array<{ id: string }> }, amounts: { subtotal: number, total: number } };

export type InvoiceCreateMutationVariables = Exact<{
  input: InvoiceCreateInput;
}>;


export type InvoiceCreateMutation = { data: { invoice: { id: string, invoiceNumber: string, allowReviewRequest: boolean, contractDisclaimer: string | null, previewUrl: string | null, client: { id: string, name: string }, properties: { nodes: Array<{ id: string }> }, amounts: { subtotal: number, total: number } } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type SavedInvoicesQueryVariables = Exact<{
  cursor?: string | null | undefined;
}>;


export type SavedInvoicesQuery = { records: { nodes: Array<{ createdAt: string, updatedAt: string, id: string, invoiceNumber: string, allowReviewRequest: boolean, contractDisclaimer: string | null, previewUrl: string | null, title: string | null, lineItems: { nodes: Array<{ id: string, name: string, quantity: number, unitPrice: number | null }> }, client: { id: string, name: string }, properties: { nodes: Array<{ id: string }> }, amounts: { subtotal: number, total: number } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type InvoiceCreateDocument = TypedDocumentNode<InvoiceCreateMutation, InvoiceCreateMutationVariables>;
export type SavedInvoicesDocument = TypedDocumentNode<SavedInvoicesQuery, SavedInvoicesQueryVariables>;