import { useInvoicePermissions } from "./useInvoicePermissions";
import type { Invoice } from "./useInvoiceQuery";

interface InvoiceProgressSchedule {
	hasProgressSchedule: boolean;
	/** The percentage of the job. */
	portionPercentage?: number;
	portionAmount?: number;
	totalJobAmount?: number | null;
	scheduleMode?: string;
	description?: string | null;
	isDeposit?: boolean;
}

/** The part of a job that the invoice bills, if it belongs to a payment schedule. */
export function useInvoiceProgressSchedule(
	invoice: Pick<Invoice, "scheduledInvoice"> | null | undefined,
): InvoiceProgressSchedule {
	const { canViewPaymentSchedule } = useInvoicePermissions();
	const scheduledInvoice = invoice?.scheduledInvoice;
	const schedule = scheduledInvoice?.progressInvoicingSchedule;
	if (!schedule || !canViewPaymentSchedule) return { hasProgressSchedule: false };
	return {
		hasProgressSchedule: true,
		portionPercentage: (scheduledInvoice.ratio ?? 0) * 100,
		portionAmount: scheduledInvoice.amount,
		totalJobAmount: schedule.totalAmount,
		scheduleMode: schedule.mode,
		description: scheduledInvoice.description,
		isDeposit: scheduledInvoice.isDeposit,
	};
}
