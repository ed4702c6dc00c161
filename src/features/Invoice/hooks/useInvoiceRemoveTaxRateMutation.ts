import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { INVOICE_QUERY, INVOICE_REMOVE_TAX_RATE } from "./documents";
import { useInvoiceQueryVariables } from "./useInvoiceQuery";

/** Removes an invoice's tax and fetches its new amounts; fails as a form's save does. */
export function useInvoiceRemoveTaxRateMutation(invoiceId: string) {
	const variables = useInvoiceQueryVariables(invoiceId);
	const [removeTaxRate, { loading, error }] = useMutation(INVOICE_REMOVE_TAX_RATE, {
		refetchQueries: [{ query: INVOICE_QUERY, variables }],
	});
	const handleTaxRateRemove = useCallback(
		(taxRateId: string) =>
			apolloFormSubmitPromise(() => removeTaxRate({ variables: { invoiceId, taxRateId } })),
		[removeTaxRate, invoiceId],
	);
	return { handleTaxRateRemove, loading, error };
}
