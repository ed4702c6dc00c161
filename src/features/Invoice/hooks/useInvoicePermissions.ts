import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";

/** The user's rights to see and change invoices. */
export function useInvoicePermissions() {
	const { can } = useAuthorize();
	return useMemo(
		() => ({
			canViewNotes: can("viewInvoiceNotes"),
			canEditNotes: can("editInvoiceNotes"),
			canEditInvoices: can("editInvoices"),
			canViewPricing: can("viewPricing"),
			canDeleteInvoices: can("deleteInvoices"),
			canMakePayments: can("editInvoices") && can("editClients"),
			canOfferFinancing: can("viewWisetack"),
			canViewClients: can("viewClients"),
			canViewJobs: can("viewJobs"),
			canViewQuotes: can("viewQuotes"),
			canViewRequests: can("viewRequests"),
			canViewPaymentSchedule: can("progressInvoicingSchedules"),
			canViewSalesperson: can("viewSalespersonAttribution"),
		}),
		[can],
	);
}

export type InvoicePermissions = ReturnType<typeof useInvoicePermissions>;
