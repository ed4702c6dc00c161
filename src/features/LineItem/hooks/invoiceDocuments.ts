import { gql } from "@apollo/client";
import { InvoiceLineItemsFragment, TaxDetailsFragment } from "@/graphql/documents";
import { ComparedLineFragment } from "../utils/comparedLine";

/** The fields of an invoice that change with its line items. */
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

export const INVOICE_LINE_ITEM_CREATE = gql`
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

export const INVOICE_LINE_ITEM_EDIT = gql`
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

export const INVOICE_LINE_ITEM_DELETE = gql`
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

/** What the mutations return, to check after a lost response. */
export const INVOICE_LINES = gql`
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
