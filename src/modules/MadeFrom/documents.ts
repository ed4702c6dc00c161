import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	MadeFromQuoteQuery,
	MadeFromQuoteQueryVariables,
	MadeFromRequestQuery,
	MadeFromRequestQueryVariables,
} from "./documents.generated";

/** No invoice names its quote: it is known by its lines, and by when the quote was converted. */
export const MADE_FROM_QUOTE: TypedDocumentNode<MadeFromQuoteQuery, MadeFromQuoteQueryVariables> =
	gql`
	query MadeFromQuote(
		$quoteId: EncodedId!
		$canViewPricing: Boolean!
		$canViewJobs: Boolean!
		$canViewInvoices: Boolean!
	) {
		quote(id: $quoteId) {
			id
			quoteStatus
			transitionedAt
			jobs @include(if: $canViewJobs) {
				nodes {
					id
					jobNumber
					invoices(first: 5) @include(if: $canViewInvoices) {
						nodes {
							id
							invoiceNumber
							scheduledInvoice {
								id
							}
							lineItems {
								nodes {
									id
									name
								}
							}
						}
					}
				}
			}
			lineItems(approvedLineItems: true) {
				nodes {
					id
					name
					quantity
					unitPrice @include(if: $canViewPricing)
				}
			}
			client {
				id
				invoices(first: 25) @include(if: $canViewInvoices) {
					nodes {
						id
						invoiceNumber
						createdAt
						jobs(first: 1) {
							nodes {
								id
							}
						}
						lineItems {
							nodes {
								id
								name
								quantity
								unitPrice @include(if: $canViewPricing)
							}
						}
					}
				}
			}
		}
	}
`;

export const MADE_FROM_REQUEST: TypedDocumentNode<
	MadeFromRequestQuery,
	MadeFromRequestQueryVariables
> = gql`
	query MadeFromRequest($requestId: EncodedId!, $canViewJobs: Boolean!, $canViewQuotes: Boolean!) {
		request(id: $requestId) {
			id
			quotes @include(if: $canViewQuotes) {
				nodes {
					id
					quoteNumber
				}
			}
			jobs @include(if: $canViewJobs) {
				nodes {
					id
					jobNumber
				}
			}
		}
	}
`;
