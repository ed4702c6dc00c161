import { gql } from "@apollo/client";
import { RequestLineItemsFragment } from "@/graphql/documents";
import { ComparedLineFragment } from "../utils/comparedLine";

export const REQUEST_LINE_ITEM_CREATE = gql`
	mutation RequestCreateLineItems(
		$requestId: EncodedId!
		$lineItems: [RequestCreateLineItemAttributes!]!
		$canViewPricing: Boolean!
	) {
		data: requestCreateLineItems(requestId: $requestId, lineItems: $lineItems) {
			request {
				...RequestLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${RequestLineItemsFragment}
`;

export const REQUEST_LINE_ITEM_EDIT = gql`
	mutation RequestEditLineItems(
		$requestId: EncodedId!
		$lineItems: [RequestEditLineItemAttributes!]!
		$canViewPricing: Boolean!
	) {
		data: requestEditLineItems(requestId: $requestId, lineItems: $lineItems) {
			request {
				...RequestLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${RequestLineItemsFragment}
`;

export const REQUEST_LINE_ITEM_DELETE = gql`
	mutation RequestDeleteLineItems(
		$requestId: EncodedId!
		$lineItemIds: [EncodedId!]!
		$canViewPricing: Boolean!
	) {
		data: requestDeleteLineItems(requestId: $requestId, lineItemIds: $lineItemIds) {
			request {
				...RequestLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${RequestLineItemsFragment}
`;

/** What the mutations return, to check after a lost response. */
export const REQUEST_LINES = gql`
	query RequestLines(
		$id: EncodedId!
		$canViewPricing: Boolean!
	) {
		request(id: $id) {
			...RequestLineItems
			allLines: lineItems @whole {
				nodes {
					...ComparedLine
				}
			}
		}
	}
	${ComparedLineFragment}
	${RequestLineItemsFragment}
`;
