import { roundToCents } from "@/utils/format";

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
			amounts?: { total?: number | null; depositAmount?: number } | null;
			progressInvoicingSchedule?: PaymentSchedule | null;
		} | null;
	} | null;
}

/**
 * The share of each instalment. The one that is the required deposit has to bill what the client is asked to pay ahead;
 * the others share the rest as before.
 */
function sharesFor(rows: readonly ScheduledInvoice[], total: number, depositAmount = 0): number[] {
	const shares = rows.map(({ ratio }) => ratio ?? 0);
	const at = rows.findIndex(({ isDeposit }) => isDeposit);
	const before = shares[at] ?? 0;
	if (at < 0 || !depositAmount || !total || roundToCents(before * total) === depositAmount)
		return shares;
	const deposit = depositAmount / total;
	const others = rows.length - 1;
	return shares.map((share, index) => {
		if (index === at) return deposit;
		return (1 - deposit) * (before < 1 ? share / (1 - before) : 1 / others);
	});
}

/** The instalments, with percentages recalculated for the total and the deposit. */
function rescaled<Row extends ScheduledInvoice>(
	{ mode, scheduledInvoices: { nodes } }: PaymentSchedule<Row>,
	total: number,
	depositAmount?: number,
): Row[] {
	if (mode !== "percent") return [];
	const shares = sharesFor(nodes, total, depositAmount);
	return nodes.map(({ __typename, ...row }, index) => {
		const ratio = shares[index] ?? 0;
		return { ...(row as Row), ratio, amount: ratio * total };
	});
}

/**
 * The instalments of a quote whose total or deposit has changed; empty if there is nothing to save. Users who may not see prices
 * get no total; saving for them would set every instalment to 0.
 */
export function calculateUpdatedScheduledInvoices({ data }: ChangedQuote): ScheduledInvoice[] {
	const { progressInvoicingSchedule: schedule, amounts } = data?.quote ?? {};
	const total = amounts?.total;
	return schedule && typeof total === "number"
		? rescaled(schedule, total, amounts?.depositAmount)
		: [];
}
