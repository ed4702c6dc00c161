import { useInvoicePermissions } from "./useInvoicePermissions";
import type { Invoice } from "./useInvoiceQuery";

interface InvoiceProgressSchedule {
	hasProgressSchedule: boolean;
	/** In per cent of the job. */
	portionPercentage?: number;
	portionAmount?: number;
	totalJobAmount?: number | null;
	scheduleMode?: string;
	description?: string | null;
	isDeposit?: boolean;
}

/** Which part of a job the invoice bills, when it comes from the job's payment schedule. */
export function useInvoiceProgressSchedule(
	invoice: Pick<Invoice, "scheduledInvoice"> | null | undefined,
): InvoiceProgressSchedule {
	const { canViewPaymentSchedule } = useInvoicePermissions();
	const row = invoice?.scheduledInvoice;
	const schedule = row?.progressInvoicingSchedule;
	if (!schedule || !canViewPaymentSchedule) return { hasProgressSchedule: false };
	return {
		hasProgressSchedule: true,
		portionPercentage: (row.ratio ?? 0) * 100,
		portionAmount: row.amount,
		totalJobAmount: schedule.totalAmount,
		scheduleMode: schedule.mode,
		description: row.description,
		isDeposit: row.isDeposit,
	};
}
