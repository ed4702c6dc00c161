/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type MadeFromQuoteQueryVariables = Exact<{
  quoteId: string;
  canViewPricing: boolean;
  canViewJobs: boolean;
}>;


export type MadeFromQuoteQuery = { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, amounts?: { total: number }, jobs?: { nodes: Array<{ id: string, jobNumber: number }> }, lineItems: { nodes: Array<{ id: string, name: string, quantity: number, unitPrice?: number | null }> }, client: { id: string } } | null };

export type InvoicesOfClientQueryVariables = Exact<{
  clientId: string;
  canViewPricing: boolean;
}>;


export type InvoicesOfClientQuery = { client: { id: string, invoices: { nodes: Array<{ id: string, invoiceNumber: string, createdAt: string, scheduledInvoice: { id: string } | null, jobs: { nodes: Array<{ id: string }> }, lineItems: { nodes: Array<{ id: string, name: string, quantity: number, unitPrice?: number | null, jobLineItem: { id: string } | null }> } }> } } | null };

export type MadeFromRequestQueryVariables = Exact<{
  requestId: string;
  canViewJobs: boolean;
  canViewQuotes: boolean;
}>;


export type MadeFromRequestQuery = { request: { id: string, quotes?: { nodes: Array<{ id: string, quoteNumber: string }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number }> } } | null };
