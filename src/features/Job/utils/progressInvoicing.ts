import { sumOf } from "@/utils/workObjectAmounts";

interface ScheduledInvoice {
	amount: number;
	invoice?: { amounts?: { subtotal?: number | null; total?: number | null } | null } | null;
}

interface PaymentSchedule {
	/** "amount" or "percent" */
	mode: string;
	taxAmount?: number | null;
	discountAmount?: number | null;
	scheduledInvoices: { nodes: readonly ScheduledInvoice[] };
}

interface BilledJob {
	total?: number | null;
	progressInvoicingSchedule?: PaymentSchedule | null;
}

/** Why no further invoice can be made from a job's payment schedule. */
export type ProgressInvoicingErrorType =
	| "jobTotalEqualToGeneratedInvoices"
	| "jobTotalInvalid"
	| "allInstalmentsBilled"
	| "scheduleInvalid";

/** The amount that the job's invoices have billed so far, before tax and discount. */
const getGeneratedSubtotal = (rows: readonly ScheduledInvoice[]) =>
	sumOf(rows.map(({ invoice }) => invoice?.amounts?.subtotal));

export const calculateJobTotalWithAdjustments = (
	{ total }: Pick<BilledJob, "total">,
	{ taxAmount, discountAmount }: Pick<PaymentSchedule, "taxAmount" | "discountAmount">,
): number => sumOf([total, taxAmount, -(discountAmount ?? 0)]);

interface ScheduleValidationState {
	/** More has been billed than the job costs. */
	isJobTotalInvalid: boolean;
	/** The instalments add up to more than the job costs. */
	isInvalidSchedule: boolean;
	/** The instalments add up to less than the job costs. This doesn't prevent the next one. */
	isOutgrown: boolean;
}

export function getScheduleValidationState(
	schedule: PaymentSchedule,
	rows: readonly ScheduledInvoice[],
	job: Pick<BilledJob, "total">,
): ScheduleValidationState {
	// Percentages follow the job's total until the first instalment is billed.
	const isFixed = schedule.mode === "amount" || rows.some(({ invoice }) => invoice);
	const isJobTotalInvalid = isFixed && getGeneratedSubtotal(rows) > (job.total ?? 0);
	const scheduled = sumOf(rows.map(({ amount }) => amount));
	const total = calculateJobTotalWithAdjustments(job, schedule);
	// An instalment's invoice may have got more work than was planned.
	const covered = rows.map(({ amount, invoice }) => Math.max(amount, invoice?.amounts?.total ?? 0));
	// Each instalment may have been rounded by a cent.
	const missing = sumOf([total, -sumOf(covered), -rows.length / 100]);
	return {
		isJobTotalInvalid,
		isInvalidSchedule: isFixed && !isJobTotalInvalid && scheduled > total,
		isOutgrown: isFixed && !isJobTotalInvalid && missing > 0,
	};
}

export function getProgressInvoicingErrorType(
	job: BilledJob,
): ProgressInvoicingErrorType | undefined {
	const schedule = job.progressInvoicingSchedule;
	if (!schedule) return undefined;
	const rows = schedule.scheduledInvoices.nodes;
	if (getGeneratedSubtotal(rows) === (job.total ?? 0)) return "jobTotalEqualToGeneratedInvoices";
	const { isJobTotalInvalid, isInvalidSchedule } = getScheduleValidationState(schedule, rows, job);
	if (isJobTotalInvalid) return "jobTotalInvalid";
	// Without an unbilled instalment, the service would bill the whole job again.
	if (rows.length && rows.every(({ invoice }) => invoice)) return "allInstalmentsBilled";
	return isInvalidSchedule ? "scheduleInvalid" : undefined;
}

export const shouldBlockProgressInvoiceGeneration = (job: BilledJob): boolean =>
	getProgressInvoicingErrorType(job) !== undefined;
