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

export type DurationUnit =
  | 'DAYS'
  | 'MONTHS'
  | 'WEEKS'
  | 'YEARS';

export type JobArrivalWindowAttributes = {
  durationInMinutes?: number | null | undefined;
};

export type JobCreateAttributes = {
  arrivalWindow?: JobArrivalWindowAttributes | null | undefined;
  customFields?: Array<CustomFieldValueInput> | null | undefined;
  instructions?: string | null | undefined;
  invoicing: JobInvoicingAttributes;
  jobFormIds?: Array<string> | null | undefined;
  lineItems?: Array<JobCreateLineItemAttributes> | null | undefined;
  /** The id of the property, or of its address. */
  propertyId: string;
  quoteId?: string | null | undefined;
  requestId?: string | null | undefined;
  salespersonId?: string | null | undefined;
  scheduling: JobSchedulingAttributes;
  timeframe: JobTimeframeAttributes;
  title?: string | null | undefined;
};

export type JobCreateLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  name: string;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  saveToProductsAndServices?: boolean | null | undefined;
  taxable?: boolean | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type JobInvoicingAttributes = {
  invoicingSchedule: BillingFrequencyEnum;
  invoicingType: BillingStrategy;
  recurrence?: string | null | undefined;
};

export type JobSchedulingAttributes = {
  assignedTo?: Array<string> | null | undefined;
  createVisits: boolean;
  endTime?: string | null | undefined;
  notifyTeam?: boolean | null | undefined;
  /** A rule of RFC 5545. */
  recurrence?: string | null | undefined;
  /** In the business's own time format. */
  startTime?: string | null | undefined;
};

export type JobTimeframeAttributes = {
  durationUnits?: DurationUnit | null | undefined;
  durationValue?: number | null | undefined;
  startAt?: string | null | undefined;
};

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

export type RequestStatusTypeEnum =
  | 'ARCHIVED'
  | 'ASSESSMENT_COMPLETED'
  | 'COMPLETED'
  | 'CONVERTED'
  | 'NEW'
  | 'OVERDUE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type CreatedJobFragment = { id: string, jobType: string | null, quote: { id: string, quoteStatus: QuoteStatusTypeEnum } | null, request: { id: string, requestStatus: RequestStatusTypeEnum, jobs: { nodes: Array<{ id: string }> } } | null, invoices: { nodes: Array<{ id: string, invoiceNumber: string }> } };

export type JobCreateMutationVariables = Exact<{
  input: JobCreateAttributes;
}>;


export type JobCreateMutation = { data: { job: { id: string, jobType: string | null, quote: { id: string, quoteStatus: QuoteStatusTypeEnum } | null, request: { id: string, requestStatus: RequestStatusTypeEnum, jobs: { nodes: Array<{ id: string }> } } | null, invoices: { nodes: Array<{ id: string, invoiceNumber: string }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type SavedJobsQueryVariables = Exact<{
  canViewPricing: boolean;
  cursor?: string | null | undefined;
}>;


export type SavedJobsQuery = { records: { nodes: Array<{ title: string | null, createdAt: string, updatedAt: string, id: string, jobType: string | null, lineItems: { nodes: Array<{ id: string, name: string, quantity: number, unitPrice?: number | null }> }, client: { id: string, name: string }, property: { id: string, address: { id: string } } | null, quote: { id: string, quoteStatus: QuoteStatusTypeEnum } | null, request: { id: string, requestStatus: RequestStatusTypeEnum, jobs: { nodes: Array<{ id: string }> } } | null, invoices: { nodes: Array<{ id: string, invoiceNumber: string }> } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type JobCreateDocument = TypedDocumentNode<JobCreateMutation, JobCreateMutationVariables>;
export type SavedJobsDocument = TypedDocumentNode<SavedJobsQuery, SavedJobsQueryVariables>;