import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	InvoicesOfClientQuery,
	InvoicesOfClientQueryVariables,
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
	) {
		quote(id: $quoteId) {
			id
			quoteStatus
			transitionedAt
			amounts @include(if: $canViewPricing) {
				total
			}
			jobs @include(if: $canViewJobs) {
				nodes {
					id
					jobNumber
				}
			}
			lineItems(approvedLineItems: true) @whole {
				nodes {
					id
					name
					quantity
					unitPrice @include(if: $canViewPricing)
				}
			}
			client {
				id
			}
		}
	}
`;

/** They can't be sorted: whoever looks for one of them reads them all. */
export const INVOICES_OF_CLIENT: TypedDocumentNode<
	InvoicesOfClientQuery,
	InvoicesOfClientQueryVariables
> = gql`
	query InvoicesOfClient($clientId: EncodedId!, $canViewPricing: Boolean!) {
		client(id: $clientId) {
			id
			invoices(first: 50) @whole {
				nodes {
					id
					invoiceNumber
					createdAt
					scheduledInvoice {
						id
					}
					jobs {
						nodes {
							id
						}
					}
					lineItems @whole {
						nodes {
							id
							name
							quantity
							unitPrice @include(if: $canViewPricing)
							jobLineItem {
								id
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
