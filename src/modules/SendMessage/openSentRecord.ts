import {
	INVOICE_VIEW_ROUTE,
	JOB_VIEW_ROUTE,
	navigateBack,
	open,
	QUOTE_VIEW_ROUTE,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";

/** Opens the sent record, depending on the message's type. For other types, goes back. */
export function openSentRecord(kind: string, id: string | undefined): void {
	const openFunctions: Record<string, (recordId: string) => void> = {
		QUOTE_SENT: (quoteId) => open(QUOTE_VIEW_ROUTE, { quoteId }),
		INVOICE_SENT: (invoiceId) => open(INVOICE_VIEW_ROUTE, { invoiceId }),
		JOB_BOOKING_CONFIRMATION: (jobId) => open(JOB_VIEW_ROUTE, { jobId }),
		JOB_FORM_SENT: (visitId) => open(VISIT_VIEW_ROUTE, { visitId }),
	};
	const openRecord = openFunctions[kind];
	if (openRecord && id) openRecord(id);
	else navigateBack();
}
