import { gql, type TypedDocumentNode } from "@apollo/client";
import { InvoiceLineItemsFragment, TaxDetailsFragment } from "@/graphql/documents";
import { ComparedLineFragment } from "../utils/comparedLine";
import type {
	InvoiceCreateLineItemsMutation,
	InvoiceCreateLineItemsMutationVariables,
	InvoiceDeleteLineItemsMutation,
	InvoiceDeleteLineItemsMutationVariables,
	InvoiceEditLineItemsMutation,
	InvoiceEditLineItemsMutationVariables,
	InvoiceLinesQuery,
	InvoiceLinesQueryVariables,
} from "./invoiceDocuments.generated";

/** The fields of an invoice that change with its lines. */
const InvoiceAfterLineItemsFragment = gql`
	fragment InvoiceAfterLineItems on Invoice {
		...InvoiceLineItems
		... on Invoice @include(if: $canViewPricing) {
			amounts {
				subtotal
				discountAmount
				legacyDiscountAmount
				total
				invoiceBalance
			}
			taxDetails {
				...SharedTaxDetails
			}
		}
	}
	${InvoiceLineItemsFragment}
	${TaxDetailsFragment}
`;

export const INVOICE_LINE_ITEM_CREATE: TypedDocumentNode<
	InvoiceCreateLineItemsMutation,
	InvoiceCreateLineItemsMutationVariables
> = gql`
	mutation InvoiceCreateLineItems(
		$invoiceId: EncodedId!
		$input: InvoiceCreateLineItemsInput!
		$canViewPricing: Boolean!
		$canViewJobs: Boolean!
	) {
		data: invoiceCreateLineItems(invoiceId: $invoiceId, input: $input) {
			invoice {
				...InvoiceAfterLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${InvoiceAfterLineItemsFragment}
`;

export const INVOICE_LINE_ITEM_EDIT: TypedDocumentNode<
	InvoiceEditLineItemsMutation,
	InvoiceEditLineItemsMutationVariables
> = gql`
	mutation InvoiceEditLineItems(
		$invoiceId: EncodedId!
		$input: InvoiceEditLineItemsInput!
		$canViewPricing: Boolean!
		$canViewJobs: Boolean!
	) {
		data: invoiceEditLineItems(invoiceId: $invoiceId, input: $input) {
			invoice {
				...InvoiceAfterLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${InvoiceAfterLineItemsFragment}
`;

export const INVOICE_LINE_ITEM_DELETE: TypedDocumentNode<
	InvoiceDeleteLineItemsMutation,
	InvoiceDeleteLineItemsMutationVariables
> = gql`
	mutation InvoiceDeleteLineItems(
		$invoiceId: EncodedId!
		$input: DeleteLineItemsInput!
		$canViewPricing: Boolean!
		$canViewJobs: Boolean!
	) {
		data: invoiceDeleteLineItems(invoiceId: $invoiceId, input: $input) {
			invoice {
				...InvoiceAfterLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${InvoiceAfterLineItemsFragment}
`;

/** What the mutations return, to check after a lost answer. */
export const INVOICE_LINES: TypedDocumentNode<InvoiceLinesQuery, InvoiceLinesQueryVariables> = gql`
	query InvoiceLines(
		$id: EncodedId!
		$canViewPricing: Boolean!
		$canViewJobs: Boolean!
	) {
		invoice(id: $id) {
			...InvoiceAfterLineItems
			allLines: lineItems @whole {
				nodes {
					...ComparedLine
				}
			}
		}
	}
	${ComparedLineFragment}
	${InvoiceAfterLineItemsFragment}
`;
