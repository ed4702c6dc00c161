import { gql, type TypedDocumentNode } from "@apollo/client";
import type { InvoiceCountQuery, QuotesCountQuery } from "./counts.generated";

export const QUOTES_COUNT_QUERY: TypedDocumentNode<QuotesCountQuery> = gql`
		query QuotesCount {
			quotes {
				totalCount
			}
		}
	`;

export const INVOICE_COUNT_QUERY: TypedDocumentNode<InvoiceCountQuery> = gql`
		query InvoiceCount {
			invoices {
				totalCount
			}
		}
	`;
