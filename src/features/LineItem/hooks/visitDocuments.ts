import { gql } from "@apollo/client";
import { LineItemFragment, LineItemImageFragment } from "@/graphql/documents";
import { ComparedLineFragment } from "../utils/comparedLine";

/** With the filter of the visit's screen: the cache keeps a separate list for each filter. */
const VisitLineItemsFragment = gql`
	fragment VisitLineItems on Visit {
		id
		lineItems(filter: $lineItemQuantityFilter) {
			nodes {
				...LineItem
				image {
					...LineItemImage
				}
			}
		}
	}
	${LineItemFragment}
	${LineItemImageFragment}
`;

export const VISIT_LINE_ITEM_CREATE = gql`
	mutation VisitCreateLineItems(
		$visitId: EncodedId!
		$input: VisitCreateLineItemsInput!
		$canViewPricing: Boolean = true
		$lineItemQuantityFilter: VisitLineItemQuantityFilter = ONLY_NON_ZERO
	) {
		data: visitCreateLineItems(visitId: $visitId, input: $input) {
			visit {
				...VisitLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${VisitLineItemsFragment}
`;

export const VISIT_EDIT_LINE_ITEMS = gql`
	mutation VisitEditLineItems(
		$visitId: EncodedId!
		$input: VisitEditLineItemsInput!
		$canViewPricing: Boolean = true
		$lineItemQuantityFilter: VisitLineItemQuantityFilter = ONLY_NON_ZERO
	) {
		data: visitEditLineItems(visitId: $visitId, input: $input) {
			visit {
				...VisitLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${VisitLineItemsFragment}
`;

export const VISIT_DELETE_LINE_ITEMS = gql`
	mutation VisitDeleteLineItems(
		$visitId: EncodedId!
		$input: DeleteLineItemsInput!
		$canViewPricing: Boolean = true
		$lineItemQuantityFilter: VisitLineItemQuantityFilter = ONLY_NON_ZERO
	) {
		data: visitDeleteLineItems(visitId: $visitId, input: $input) {
			visit {
				...VisitLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${VisitLineItemsFragment}
`;

/** What the mutations return, to check after a lost response. */
export const VISIT_LINES = gql`
	query VisitLines(
		$id: EncodedId!
		$canViewPricing: Boolean = true
		$lineItemQuantityFilter: VisitLineItemQuantityFilter = ONLY_NON_ZERO
	) {
		visit(id: $id) {
			...VisitLineItems
			allLines: lineItems(filter: $lineItemQuantityFilter) @whole {
				nodes {
					...ComparedLine
				}
			}
		}
	}
	${ComparedLineFragment}
	${VisitLineItemsFragment}
`;
