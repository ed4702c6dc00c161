import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	InvoiceCountQuery,
	InvoiceCountQueryVariables,
	QuotesCountQuery,
	QuotesCountQueryVariables,
} from "./counts.generated";

export const QUOTES_COUNT_QUERY: TypedDocumentNode<QuotesCountQuery, QuotesCountQueryVariables> =
	gql`
		query QuotesCount {
			quotes {
				totalCount
			}
		}
	`;

export const INVOICE_COUNT_QUERY: TypedDocumentNode<InvoiceCountQuery, InvoiceCountQueryVariables> =
	gql`
		query InvoiceCount {
			invoices {
				totalCount
			}
		}
	`;
