/*
 * Holds the GraphQL queries behind the business figures, each typed by a generated document so
 * that results and variables are inferred where it is used. Clients and jobs come with current and
 * earlier figures side by side, while quotes and invoices come as dated rows that the app must
 * split into periods and sum.
 */
import { gql } from "@apollo/client";
import type {
	ClientInsightsDocument,
	InvoicesKpiDocument,
	JobKpIsDocument,
	QuoteConversionDocument,
} from "./documents.generated";

export const JOB_KPIS_QUERY: JobKpIsDocument = gql`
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

export const CLIENT_INSIGHTS_QUERY: ClientInsightsDocument = gql`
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

export const QUOTE_CONVERSION_QUERY: QuoteConversionDocument = gql`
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

export const INVOICES_KPI_QUERY: InvoicesKpiDocument = gql`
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
