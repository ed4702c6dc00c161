export interface ScheduledInvoice {
	__typename?: string;
	id: string;
	/** Its part of the total, from 0 to 1. */
	ratio?: number | null;
	amount: number;
	description?: string | null;
	isDeposit: boolean;
}

interface PaymentSchedule<Row extends ScheduledInvoice = ScheduledInvoice> {
	id: string;
	/** "amount" or "percent" */
	mode: string;
	scheduledInvoices: { nodes: readonly Row[] };
}

/** What a mutation has answered about a quote that it changed. */
interface ChangedQuote {
	data?: {
		quote?: {
			amounts?: { total?: number | null } | null;
			progressInvoicingSchedule?: PaymentSchedule | null;
		} | null;
	} | null;
}

/** The rows with amounts that follow the total by their ratios. */
const rescaled = <Row extends ScheduledInvoice>(
	{ mode, scheduledInvoices }: PaymentSchedule<Row>,
	total: number,
): Row[] =>
	mode === "percent"
		? scheduledInvoices.nodes.map(({ __typename, ...row }) => ({
				...(row as Row),
				amount: (row.ratio ?? 0) * total,
			}))
		: [];

/**
 * The instalments of a quote whose total has changed; none when there is nothing to save. Whoever may not see
 * prices gets no total, and would set every instalment to 0.
 */
export function calculateUpdatedScheduledInvoices({ data }: ChangedQuote): ScheduledInvoice[] {
	const { progressInvoicingSchedule: schedule, amounts } = data?.quote ?? {};
	const total = amounts?.total;
	return schedule && typeof total === "number" ? rescaled(schedule, total) : [];
}
