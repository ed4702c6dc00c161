/*
 * Fetches the totals of quotes and invoices without loading records; the annotations give Apollo
 * the result types.
 */
import { gql } from "@apollo/client";
import type { InvoiceCountDocument, QuotesCountDocument } from "./counts.generated";

export const QUOTES_COUNT_QUERY: QuotesCountDocument = gql`
		query QuotesCount {
			quotes {
				totalCount
			}
		}
	`;

export const INVOICE_COUNT_QUERY: InvoiceCountDocument = gql`
		query InvoiceCount {
			invoices {
				totalCount
			}
		}
	`;
