import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import type { DiscountOptions } from "@/components/DiscountUpsert";
import { TaxDetailsFragment } from "@/graphql/documents";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { InvoiceAmountsFragment } from "../../hooks";
import type {
	InvoiceEditDiscountMutation,
	InvoiceEditDiscountMutationVariables,
	InvoiceEditTaxRateMutation,
	InvoiceEditTaxRateMutationVariables,
} from "./useInvoiceEdits.generated";

/** What of an invoice a change of its discount or tax alters. */
const InvoiceTotalsFragment = gql`
	fragment InvoiceTotals on Invoice {
		id
		discount {
			rate
			type
		}
		amounts {
			...InvoiceAmounts
		}
		taxDetails {
			...SharedTaxDetails
		}
	}
	${InvoiceAmountsFragment}
	${TaxDetailsFragment}
`;

export const INVOICE_EDIT_DISCOUNT: TypedDocumentNode<
	InvoiceEditDiscountMutation,
	InvoiceEditDiscountMutationVariables
> = gql`
	mutation InvoiceEditDiscount($discountAttributes: DiscountInput, $invoiceId: EncodedId!) {
		data: invoiceEdit(input: { discount: $discountAttributes }, invoiceId: $invoiceId) {
			invoice {
				...InvoiceTotals
			}
			userErrors {
				path
				message
			}
		}
	}
	${InvoiceTotalsFragment}
`;

export const INVOICE_EDIT_TAX_RATE: TypedDocumentNode<
	InvoiceEditTaxRateMutation,
	InvoiceEditTaxRateMutationVariables
> = gql`
	mutation InvoiceEditTaxRate($invoiceId: EncodedId!, $taxRateId: EncodedId!) {
		data: invoiceEdit(input: { taxRateId: $taxRateId }, invoiceId: $invoiceId) {
			invoice {
				...InvoiceTotals
			}
			userErrors {
				path
				message
			}
		}
	}
	${InvoiceTotalsFragment}
`;

/** Both fail as a form's save does. */
export function useInvoiceEdits(invoiceId: string) {
	const [editDiscount] = useMutation(INVOICE_EDIT_DISCOUNT);
	const [editTaxRate] = useMutation(INVOICE_EDIT_TAX_RATE);
	return {
		handleDiscountChange: (discountAttributes: DiscountOptions) =>
			apolloFormSubmitPromise(() => editDiscount({ variables: { invoiceId, discountAttributes } })),
		handleTaxRateChange: (taxRateId: string) =>
			apolloFormSubmitPromise(() => editTaxRate({ variables: { invoiceId, taxRateId } })),
	};
}
