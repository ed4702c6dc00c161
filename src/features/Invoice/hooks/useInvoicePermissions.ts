import { useAuthorize } from "@/providers/Authorization";

/** What the person may see of invoices, and do with them. */
export function useInvoicePermissions() {
	const { can } = useAuthorize();
	return {
		canViewNotes: can("viewInvoiceNotes"),
		canEditNotes: can("editInvoiceNotes"),
		canEditInvoices: can("editInvoices"),
		canViewPricing: can("viewPricing"),
		canDeleteInvoices: can("deleteInvoices"),
		canViewJobs: can("viewJobs"),
		canMakePayments: can("editInvoices") && can("editClients"),
	};
}

export type InvoicePermissions = ReturnType<typeof useInvoicePermissions>;
