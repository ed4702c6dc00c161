import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ClientInsightsQuery,
	ClientInsightsQueryVariables,
	InvoicesKpiQuery,
	InvoicesKpiQueryVariables,
	JobKpIsQuery,
	JobKpIsQueryVariables,
	QuoteConversionQuery,
	QuoteConversionQueryVariables,
} from "./documents.generated";

export const JOB_KPIS_QUERY: TypedDocumentNode<JobKpIsQuery, JobKpIsQueryVariables> = gql`
	query JobKPIs($filter: JobKpisFilterInput!, $includePrevious: Boolean = true) {
		jobKpis(filter: $filter) {
			current {
				revenueTotal
				visitsCount
			}
			previous @include(if: $includePrevious) {
				revenueTotal
				visitsCount
			}
		}
	}
`;

export const CLIENT_INSIGHTS_QUERY: TypedDocumentNode<
	ClientInsightsQuery,
	ClientInsightsQueryVariables
> = gql`
	query ClientInsights($filter: ClientInsightsFilterInput!) {
		viewWebClientInsights(filter: $filter) {
			newActive {
				count
				previousCount
			}
			newLeads {
				count
				previousCount
			}
		}
	}
`;

export const QUOTE_CONVERSION_QUERY: TypedDocumentNode<
	QuoteConversionQuery,
	QuoteConversionQueryVariables
> = gql`
	query QuoteConversion($filter: QuoteConversionFilterInput!) {
		viewWebQuoteConversionInsights(filter: $filter) {
			date
			quotesConvertedCount
			quotesConvertedTotal
			quotesSentCount
			quotesSentTotal
		}
	}
`;

export const INVOICES_KPI_QUERY: TypedDocumentNode<InvoicesKpiQuery, InvoicesKpiQueryVariables> =
	gql`
	query InvoicesKpi($filter: InvoiceIssuedKpisFilterInput!) {
		invoiceIssuedKpis(filter: $filter) {
			date
			issuedCount
			paidCount
			issuedTotal
			paidTotal
		}
	}
`;
