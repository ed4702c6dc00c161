import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { retryQuery } from "@/graphql/recovery";
import { sendOnce, submitChange } from "@/graphql/submit";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { INVOICE_QUERY, INVOICE_REMOVE_TAX_RATE } from "./documents";
import { type Invoice, useFreshInvoice, useInvoiceQueryVariables } from "./useInvoiceQuery";

/** Calculates the invoice without tax, to show until the service's amounts have loaded. */
function withoutTax({ amounts, taxDetails, ...invoice }: Invoice): Invoice {
	const tax = taxDetails?.totalTaxAmount ?? 0;
	return {
		...invoice,
		taxDetails: taxDetails && { ...taxDetails, totalTaxAmount: 0, totalTaxRate: null },
		amounts: amounts && {
			...amounts,
			total: sumAmounts([amounts.total, -tax]),
			invoiceBalance: sumAmounts([amounts.invoiceBalance, -tax]),
		},
	};
}

/** Removes an invoice's tax and refetches the amounts. Rejects with a `FormSubmitError`. */
export function useInvoiceRemoveTaxRateMutation(invoiceId: string) {
	const variables = useInvoiceQueryVariables(invoiceId);
	const fetchInvoice = useFreshInvoice(invoiceId);
	const [removeTaxRate, { loading, error }] = useMutation(INVOICE_REMOVE_TAX_RATE, {
		update(cache, { data }) {
			if (data?.data?.userErrors.length) return;
			cache.updateQuery(
				{ query: INVOICE_QUERY, variables },
				(cachedData) =>
					cachedData?.invoice && { ...cachedData, invoice: withoutTax(cachedData.invoice) },
			);
		},
	});
	const handleTaxRateRemove = useCallback(
		async (taxRateId: string) => {
			const sendRemoval = () => removeTaxRate({ variables: { invoiceId, taxRateId } });
			const isRemoved = async () => {
				const invoice = await fetchInvoice();
				return invoice && invoice.taxDetails?.totalTaxRate?.id !== taxRateId;
			};
			await sendOnce<unknown>(
				() => submitChange(invoiceId, sendRemoval, { taxRateId: null }),
				isRemoved,
			);
			fetchInvoice().catch(() => retryQuery(fetchInvoice));
		},
		[removeTaxRate, fetchInvoice, invoiceId],
	);
	return { handleTaxRateRemove, loading, error };
}
