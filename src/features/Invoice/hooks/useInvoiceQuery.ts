import { useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { INVOICE_QUERY } from "./documents";
import type { InvoiceQuery } from "./documents.generated";
import { useInvoicePermissions } from "./useInvoicePermissions";

export type Invoice = NonNullable<InvoiceQuery["invoice"]>;

/** Requests only what the user may see. */
export function useInvoiceQueryVariables(invoiceId: string) {
	const { canViewNotes, canViewJobs, canViewPricing } = useInvoicePermissions();
	return { invoiceId, canViewInvoiceNotes: canViewNotes, canViewJobs, canViewPricing };
}

export function useInvoiceQuery(invoiceId: string, skip = false) {
	const { data, error, loading, refetch } = useQuery(INVOICE_QUERY, {
		variables: useInvoiceQueryVariables(invoiceId),
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip,
	});
	return { data, error, loading, refetch };
}

/** Fetches the invoice again for all screens that show it. */
export function useFreshInvoice(invoiceId: string): () => Promise<Invoice | null | undefined> {
	const fetch = useFetchNewest(INVOICE_QUERY, useInvoiceQueryVariables(invoiceId));
	return useCallback(async () => (await fetch())?.invoice, [fetch]);
}
