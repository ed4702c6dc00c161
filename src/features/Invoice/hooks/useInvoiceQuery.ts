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
	const variables = useInvoiceQueryVariables(invoiceId);
	const { data, error, loading, refetch } = useQuery(INVOICE_QUERY, {
		variables,
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip,
	});
	return { data, error, loading, refetch };
}

/** Fetches the invoice again for all screens that show it. */
export function useFreshInvoice(invoiceId: string): () => Promise<Invoice | null | undefined> {
	const variables = useInvoiceQueryVariables(invoiceId);
	const fetchQuery = useFetchNewest(INVOICE_QUERY, variables);
	return useCallback(async () => {
		const data = await fetchQuery();
		return data?.invoice;
	}, [fetchQuery]);
}
