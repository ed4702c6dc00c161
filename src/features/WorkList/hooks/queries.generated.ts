/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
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

export type SearchResultSearchableTypesEnum =
  | 'CLIENT'
  | 'INVOICE'
  | 'JOB'
  | 'PROPERTY'
  | 'QUOTE'
  | 'REQUEST';

export type ClientResultFragment = { id: string, isCompany: boolean, isLead: boolean, name: string, updatedAt: string, properties: Array<{ id: string, street: string | null }> };

export type InvoiceResultFragment = { dueDate: string | null, id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, updatedAt: string, invoiceClient: { id: string, name: string }, invoiceAmounts?: { total: number, invoiceBalance: number }, invoicePayments?: { nodes: Array<
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
    > } };

export type QuoteResultFragment = { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, updatedAt: string, quoteClient: { id: string, name: string }, quoteAmounts?: { total: number } };

export type JobResultFragment = { id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total: number | null, updatedAt: string, jobClient: { id: string, name: string } };

export type RequestResultFragment = { id: string, requestStatus: RequestStatusTypeEnum, title: string | null, updatedAt: string, requestClient: { id: string, name: string } };

export type RecentlyUpdatedClientsAndWorkObjectsQueryVariables = Exact<{
  canViewPricing: boolean;
  withPayments?: boolean | null | undefined;
}>;


export type RecentlyUpdatedClientsAndWorkObjectsQuery = { recentlyUpdatedClientsAndWorkObjects: { nodes: Array<
      | { id: string, isCompany: boolean, isLead: boolean, name: string, updatedAt: string, properties: Array<{ id: string, street: string | null }> }
      | { id: string, dueDate: string | null, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, updatedAt: string, invoiceClient: { id: string, name: string }, invoiceAmounts?: { total: number, invoiceBalance: number }, invoicePayments?: { nodes: Array<
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          > } }
      | { id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total: number | null, updatedAt: string, jobClient: { id: string, name: string } }
      | { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, updatedAt: string, quoteClient: { id: string, name: string }, quoteAmounts?: { total: number } }
      | { id: string, requestStatus: RequestStatusTypeEnum, title: string | null, updatedAt: string, requestClient: { id: string, name: string } }
    > } };

export type ClientsQueryVariables = Exact<{
  isLead?: boolean | null | undefined;
  isArchived?: boolean | null | undefined;
  searchTerm?: string | null | undefined;
  first?: number | null | undefined;
  cursor?: string | null | undefined;
}>;


export type ClientsQuery = { clients: { nodes: Array<{ id: string, isCompany: boolean, isLead: boolean, name: string, updatedAt: string, properties: Array<{ id: string, street: string | null }> }>, pageInfo: { endCursor: string | null, hasNextPage: boolean } } };

export type InvoicesQueryVariables = Exact<{
  statusFilter?: InvoiceStatusTypeEnum | null | undefined;
  searchTerm?: string | null | undefined;
  first?: number | null | undefined;
  cursor?: string | null | undefined;
  canViewPricing: boolean;
  withPayments?: boolean | null | undefined;
}>;


export type InvoicesQuery = { invoices: { nodes: Array<{ id: string, dueDate: string | null, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, updatedAt: string, invoiceClient: { id: string, name: string }, invoiceAmounts?: { total: number, invoiceBalance: number }, invoicePayments?: { nodes: Array<
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
        > } }>, pageInfo: { endCursor: string | null, hasNextPage: boolean } } };

export type QuotesQueryVariables = Exact<{
  statusFilter?: QuoteStatusTypeEnum | null | undefined;
  searchTerm?: string | null | undefined;
  first?: number | null | undefined;
  cursor?: string | null | undefined;
  canViewPricing: boolean;
}>;


export type QuotesQuery = { quotes: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, updatedAt: string, quoteClient: { id: string, name: string }, quoteAmounts?: { total: number } }>, pageInfo: { endCursor: string | null, hasNextPage: boolean } } };

export type JobsQueryVariables = Exact<{
  statusFilter?: JobStatusTypeEnum | null | undefined;
  searchTerm?: string | null | undefined;
  first?: number | null | undefined;
  cursor?: string | null | undefined;
}>;


export type JobsQuery = { jobs: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total: number | null, updatedAt: string, jobClient: { id: string, name: string } }>, pageInfo: { endCursor: string | null, hasNextPage: boolean } } };

export type RequestsQueryVariables = Exact<{
  statusFilter?: RequestStatusTypeEnum | null | undefined;
  searchTerm?: string | null | undefined;
  first?: number | null | undefined;
  cursor?: string | null | undefined;
}>;


export type RequestsQuery = { requests: { nodes: Array<{ id: string, requestStatus: RequestStatusTypeEnum, title: string | null, updatedAt: string, requestClient: { id: string, name: string } }>, pageInfo: { endCursor: string | null, hasNextPage: boolean } } };

export type SearchQueryVariables = Exact<{
  searchTerm: string;
  searchTypes?: Array<SearchResultSearchableTypesEnum> | SearchResultSearchableTypesEnum | null | undefined;
  canViewPricing: boolean;
  withPayments?: boolean | null | undefined;
}>;


export type SearchQuery = { search: { nodes: Array<
      | { id: string, isCompany: boolean, isLead: boolean, name: string, updatedAt: string, properties: Array<{ id: string, street: string | null }> }
      | { dueDate: string | null, id: string, invoiceNumber: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, updatedAt: string, invoiceClient: { id: string, name: string }, invoiceAmounts?: { total: number, invoiceBalance: number }, invoicePayments?: { nodes: Array<
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
            | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number }
          > } }
      | { id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total: number | null, updatedAt: string, jobClient: { id: string, name: string } }
      | { id: string, street: string | null, propertyClient: { id: string, name: string } }
      | { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, updatedAt: string, quoteClient: { id: string, name: string }, quoteAmounts?: { total: number } }
      | { id: string, requestStatus: RequestStatusTypeEnum, title: string | null, updatedAt: string, requestClient: { id: string, name: string } }
    > } };

export type PropertyResultFragment = { id: string, street: string | null, propertyClient: { id: string, name: string } };

export type RecentlyUpdatedClientsAndWorkObjectsDocument = TypedDocumentNode<RecentlyUpdatedClientsAndWorkObjectsQuery, RecentlyUpdatedClientsAndWorkObjectsQueryVariables>;
export type ClientsDocument = TypedDocumentNode<ClientsQuery, ClientsQueryVariables>;
export type InvoicesDocument = TypedDocumentNode<InvoicesQuery, InvoicesQueryVariables>;
export type QuotesDocument = TypedDocumentNode<QuotesQuery, QuotesQueryVariables>;
export type JobsDocument = TypedDocumentNode<JobsQuery, JobsQueryVariables>;
export type RequestsDocument = TypedDocumentNode<RequestsQuery, RequestsQueryVariables>;
export type SearchDocument = TypedDocumentNode<SearchQuery, SearchQueryVariables>;