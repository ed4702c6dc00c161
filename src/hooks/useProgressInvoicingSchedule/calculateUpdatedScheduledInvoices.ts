export interface ScheduledInvoice {
	__typename?: string;
	id: string;
	/** The share of the total, from 0 to 1. */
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

/** The answer to a mutation that changed a quote. */
interface ChangedQuote {
	data?: {
		quote?: {
			amounts?: { total?: number | null } | null;
			progressInvoicingSchedule?: PaymentSchedule | null;
		} | null;
	} | null;
}

/** The instalments, with percentages recalculated for the total. */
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
 * The instalments of a quote whose total has changed; empty if there is nothing to save. Users who may not see prices
 * get no total; saving for them would set every instalment to 0.
 */
export function calculateUpdatedScheduledInvoices({ data }: ChangedQuote): ScheduledInvoice[] {
	const { progressInvoicingSchedule: schedule, amounts } = data?.quote ?? {};
	const total = amounts?.total;
	return schedule && typeof total === "number" ? rescaled(schedule, total) : [];
}
