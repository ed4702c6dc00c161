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
const getGeneratedSubtotal = (scheduledInvoices: readonly ScheduledInvoice[]) =>
	sumAmounts(scheduledInvoices.map(({ invoice }) => invoice?.amounts?.subtotal));

/** The job's invoices that aren't instalments, such as one for work that was added later. */
const getOtherInvoices = (
	scheduledInvoices: readonly ScheduledInvoice[],
	{ invoices }: BilledJob,
) =>
	(invoices?.nodes ?? []).filter(
		({ id }) => !scheduledInvoices.some(({ invoice }) => invoice?.id === id),
	);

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
	isScheduleTooLow: boolean;
}

export function getScheduleValidationState(
	schedule: PaymentSchedule,
	scheduledInvoices: readonly ScheduledInvoice[],
	job: BilledJob,
): ScheduleValidationState {
	// Percentages follow the job's total until the first instalment is billed.
	const areAmountsFixed =
		schedule.mode === "amount" || scheduledInvoices.some(({ invoice }) => invoice);
	const isJobTotalInvalid =
		areAmountsFixed && getGeneratedSubtotal(scheduledInvoices) > (job.total ?? 0);
	const scheduledTotal = sumAmounts(scheduledInvoices.map(({ amount }) => amount));
	const adjustedJobTotal = calculateJobTotalWithAdjustments(job, schedule);
	// An instalment's invoice may have got more work than was planned.
	const coveredAmounts = scheduledInvoices.map(({ amount, invoice }) =>
		Math.max(amount, invoice?.amounts?.total ?? 0),
	);
	const otherInvoiceTotals = getOtherInvoices(scheduledInvoices, job).map(
		({ amounts }) => amounts?.total,
	);
	// Each instalment may have been rounded by a cent.
	const roundingTolerance = scheduledInvoices.length / 100;
	const uncoveredAmount = sumAmounts([
		adjustedJobTotal,
		-sumAmounts(coveredAmounts),
		-sumAmounts(otherInvoiceTotals),
		-roundingTolerance,
	]);
	return {
		isJobTotalInvalid,
		isInvalidSchedule: areAmountsFixed && !isJobTotalInvalid && scheduledTotal > adjustedJobTotal,
		isScheduleTooLow: areAmountsFixed && !isJobTotalInvalid && uncoveredAmount > 0,
	};
}

export function getProgressInvoicingErrorType(
	job: BilledJob,
): ProgressInvoicingErrorType | undefined {
	const schedule = job.progressInvoicingSchedule;
	if (!schedule) return undefined;
	const scheduledInvoices = schedule.scheduledInvoices.nodes;
	const otherInvoiceSubtotals = getOtherInvoices(scheduledInvoices, job).map(
		({ amounts }) => amounts?.subtotal,
	);
	const billedSubtotal = sumAmounts([
		getGeneratedSubtotal(scheduledInvoices),
		...otherInvoiceSubtotals,
	]);
	if (billedSubtotal === (job.total ?? 0)) return "jobTotalEqualToGeneratedInvoices";
	const { isJobTotalInvalid, isInvalidSchedule } = getScheduleValidationState(
		schedule,
		scheduledInvoices,
		job,
	);
	if (isJobTotalInvalid) return "jobTotalInvalid";
	return isInvalidSchedule ? "scheduleInvalid" : undefined;
}

export const shouldBlockProgressInvoiceGeneration = (job: BilledJob): boolean =>
	getProgressInvoicingErrorType(job) !== undefined;
