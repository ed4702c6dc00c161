/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ClientInsightsFilterInput = {
  dateRange: KpiRangeInput;
};

export type InvoiceIssuedKpisFilterInput = {
  createdAt: KpiRangeInput;
};

export type JobKpisFilterInput = {
  dateRange: KpiRangeInput;
};

export type KpiRangeInput = {
  after: string;
  before: string;
};

export type QuoteConversionFilterInput = {
  sentOrConvertedWithin: KpiRangeInput;
};

export type JobKpIsQueryVariables = Exact<{
  filter: JobKpisFilterInput;
  includePrevious?: boolean | null | undefined;
}>;


export type JobKpIsQuery = { jobKpis: { current: { revenueTotal: number, visitsCount: number } | null, previous?: { revenueTotal: number, visitsCount: number } | null } | null };

export type ClientInsightsQueryVariables = Exact<{
  filter: ClientInsightsFilterInput;
}>;


export type ClientInsightsQuery = { viewWebClientInsights: { newActive: { count: number, previousCount: number }, newLeads: { count: number, previousCount: number } } | null };

export type QuoteConversionQueryVariables = Exact<{
  filter: QuoteConversionFilterInput;
}>;


export type QuoteConversionQuery = { viewWebQuoteConversionInsights: Array<{ date: string, quotesConvertedCount: number, quotesConvertedTotal: number, quotesSentCount: number, quotesSentTotal: number }> | null };

export type InvoicesKpiQueryVariables = Exact<{
  filter: InvoiceIssuedKpisFilterInput;
}>;


export type InvoicesKpiQuery = { invoiceIssuedKpis: Array<{ date: string, issuedCount: number, paidCount: number, issuedTotal: number, paidTotal: number }> | null };

export type JobKpIsDocument = TypedDocumentNode<JobKpIsQuery, JobKpIsQueryVariables>;
export type ClientInsightsDocument = TypedDocumentNode<ClientInsightsQuery, ClientInsightsQueryVariables>;
export type QuoteConversionDocument = TypedDocumentNode<QuoteConversionQuery, QuoteConversionQueryVariables>;
export type InvoicesKpiDocument = TypedDocumentNode<InvoicesKpiQuery, InvoicesKpiQueryVariables>;