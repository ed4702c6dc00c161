import { sumAmounts } from "@/utils/workObjectAmounts";

interface Invoice {
	id?: string;
	amounts?: { subtotal?: number | null; total?: number | null } | null;
}

interface ScheduledInvoice {
	amount: number;
	invoice?: Invoice | null;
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
	invoices?: { nodes: readonly Invoice[] };
}

/** Why no further invoice can be made from a job's payment schedule. */
export type ProgressInvoicingErrorType =
	"jobTotalEqualToGeneratedInvoices" | "jobTotalInvalid" | "scheduleInvalid";

/** The amount that the job's invoices have billed so far, before tax and discount. */
const getGeneratedSubtotal = (rows: readonly ScheduledInvoice[]) =>
	sumAmounts(rows.map(({ invoice }) => invoice?.amounts?.subtotal));

/** The job's invoices that aren't instalments, such as one for work that was added later. */
const getOtherInvoices = (rows: readonly ScheduledInvoice[], { invoices }: BilledJob) =>
	(invoices?.nodes ?? []).filter(({ id }) => !rows.some(({ invoice }) => invoice?.id === id));

export const calculateJobTotalWithAdjustments = (
	{ total }: Pick<BilledJob, "total">,
	{ taxAmount, discountAmount }: Pick<PaymentSchedule, "taxAmount" | "discountAmount">,
): number => sumAmounts([total, taxAmount, -(discountAmount ?? 0)]);

interface ScheduleValidationState {
	/** More has been billed than the job costs. */
	isJobTotalInvalid: boolean;
	/** The instalments add up to more than the job costs. */
	isInvalidSchedule: boolean;
	/** The instalments and the other invoices add up to less than the job costs. This doesn't prevent the next one. */
	isOutgrown: boolean;
}

export function getScheduleValidationState(
	schedule: PaymentSchedule,
	rows: readonly ScheduledInvoice[],
	job: BilledJob,
): ScheduleValidationState {
	// Percentages follow the job's total until the first instalment is billed.
	const isFixed = schedule.mode === "amount" || rows.some(({ invoice }) => invoice);
	const isJobTotalInvalid = isFixed && getGeneratedSubtotal(rows) > (job.total ?? 0);
	const scheduled = sumAmounts(rows.map(({ amount }) => amount));
	const total = calculateJobTotalWithAdjustments(job, schedule);
	// An instalment's invoice may have got more work than was planned.
	const covered = rows.map(({ amount, invoice }) => Math.max(amount, invoice?.amounts?.total ?? 0));
	// Each instalment may have been rounded by a cent.
	const others = getOtherInvoices(rows, job).map(({ amounts }) => amounts?.total);
	const missing = sumAmounts([
		total,
		-sumAmounts(covered),
		-sumAmounts(others),
		-rows.length / 100,
	]);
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
	const others = getOtherInvoices(rows, job).map(({ amounts }) => amounts?.subtotal);
	if (sumAmounts([getGeneratedSubtotal(rows), ...others]) === (job.total ?? 0))
		return "jobTotalEqualToGeneratedInvoices";
	const { isJobTotalInvalid, isInvalidSchedule } = getScheduleValidationState(schedule, rows, job);
	if (isJobTotalInvalid) return "jobTotalInvalid";
	return isInvalidSchedule ? "scheduleInvalid" : undefined;
}

export const shouldBlockProgressInvoiceGeneration = (job: BilledJob): boolean =>
	getProgressInvoicingErrorType(job) !== undefined;
