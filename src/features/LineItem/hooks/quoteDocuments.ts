import { gql } from "@apollo/client";
import { QuoteWithLinesFragment } from "@/graphql/documents";
import { ComparedLineFragment } from "../utils/comparedLine";
import type { QuoteCreateLineItemsDocument } from "./quoteDocuments.generated";

export const QUOTE_LINE_ITEM_CREATE: QuoteCreateLineItemsDocument = gql`
	mutation QuoteCreateLineItems(
		$quoteId: EncodedId!
		$lineItems: [QuoteCreateLineItemAttributes!]!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
		$approvedLineItems: Boolean = false
	) {
		data: quoteCreateLineItems(quoteId: $quoteId, lineItems: $lineItems) {
			quote {
				...QuoteWithLines
			}
			userErrors {
				path
				message
			}
		}
	}
	${QuoteWithLinesFragment}
`;

export const QUOTE_LINE_ITEM_EDIT = gql`
	mutation QuoteEditLineItems(
		$quoteId: EncodedId!
		$lineItems: [QuoteEditLineItemAttributes!]!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
		$approvedLineItems: Boolean = false
	) {
		data: quoteEditLineItems(quoteId: $quoteId, lineItems: $lineItems) {
			quote {
				...QuoteWithLines
			}
			userErrors {
				path
				message
			}
		}
	}
	${QuoteWithLinesFragment}
`;

export const QUOTE_LINE_ITEM_DELETE = gql`
	mutation QuoteDeleteLineItems(
		$quoteId: EncodedId!
		$lineItemIds: [EncodedId!]!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
		$approvedLineItems: Boolean = false
	) {
		data: quoteDeleteLineItems(quoteId: $quoteId, lineItemIds: $lineItemIds) {
			quote {
				...QuoteWithLines
			}
			userErrors {
				path
				message
			}
		}
	}
	${QuoteWithLinesFragment}
`;

/** What the mutations return, to check after a lost response. */
export const QUOTE_LINES = gql`
	query QuoteLines(
		$id: EncodedId!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
		$approvedLineItems: Boolean = false
	) {
		quote(id: $id) {
			...QuoteWithLines
			allLines: lineItems @whole {
				nodes {
					...ComparedLine
				}
			}
		}
	}
	${ComparedLineFragment}
	${QuoteWithLinesFragment}
`;
