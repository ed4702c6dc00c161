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

interface PaymentSchedule<Instalment extends ScheduledInvoice = ScheduledInvoice> {
	id: string;
	/** "amount" or "percent" */
	mode: string;
	scheduledInvoices: { nodes: readonly Instalment[] };
}

/** The result of a mutation that changed a quote. */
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
function calculateRatios(
	instalments: readonly ScheduledInvoice[],
	total: number,
	depositAmount = 0,
): number[] {
	const oldRatios = instalments.map(({ ratio }) => ratio ?? 0);
	const depositIndex = instalments.findIndex(({ isDeposit }) => isDeposit);
	if (depositIndex < 0 || !depositAmount || !total) return oldRatios;
	const oldDepositRatio = oldRatios[depositIndex] ?? 0;
	if (roundToCents(oldDepositRatio * total) === depositAmount) return oldRatios;

	const depositRatio = depositAmount / total;
	const otherCount = instalments.length - 1;
	return oldRatios.map((oldRatio, index) => {
		if (index === depositIndex) return depositRatio;
		const shareOfRest = oldDepositRatio < 1 ? oldRatio / (1 - oldDepositRatio) : 1 / otherCount;
		return (1 - depositRatio) * shareOfRest;
	});
}

/** The instalments, with percentages recalculated for the total and the deposit. */
function rescaleInstalments<Instalment extends ScheduledInvoice>(
	{ mode, scheduledInvoices: { nodes } }: PaymentSchedule<Instalment>,
	total: number,
	depositAmount?: number,
): Instalment[] {
	if (mode !== "percent") return [];
	const ratios = calculateRatios(nodes, total, depositAmount);
	return nodes.map(({ __typename, ...instalment }, index) => {
		const ratio = ratios[index] ?? 0;
		return { ...(instalment as Instalment), ratio, amount: ratio * total };
	});
}

/**
 * The instalments of a quote whose total or deposit has changed; empty if there is nothing to save. Users who may not see
 * prices get no total; saving for them would set every instalment to 0.
 */
export function calculateUpdatedScheduledInvoices({ data }: ChangedQuote): ScheduledInvoice[] {
	const { progressInvoicingSchedule: schedule, amounts } = data?.quote ?? {};
	const total = amounts?.total;
	if (!schedule || typeof total !== "number") return [];
	return rescaleInstalments(schedule, total, amounts?.depositAmount);
}
