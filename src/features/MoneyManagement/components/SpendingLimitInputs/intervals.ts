/** The intervals that the app offers; the service has more. */
export const SPENDING_LIMIT_INTERVALS = [
	{ value: "DAILY", message: "intervalDaily" },
	{ value: "WEEKLY", message: "intervalWeekly" },
	{ value: "MONTHLY", message: "intervalMonthly" },
] as const;

/** The amounts suggested for each interval, in the account's currency. */
export const DEFAULT_AMOUNTS: Partial<Record<string, number>> = {
	DAILY: 1000,
	WEEKLY: 5000,
	MONTHLY: 10_000,
};

export const MIN_AMOUNT = 1;
const MAX_AMOUNT = 20_000;
const DEFAULT_MAXIMA: Partial<Record<string, number>> = { DAILY: 10_000, MONTHLY: 50_000 };

type Maxima = readonly { interval?: string | null; amount?: number | null }[] | null | undefined;

/** The account's own maximum for this interval, or else the default. */
export function maximumFor(interval: string | undefined, maxima: Maxima): number {
	const own = interval ? maxima?.findLast((maximum) => maximum.interval === interval) : undefined;
	if (own) return own.amount || MAX_AMOUNT;
	return DEFAULT_MAXIMA[interval ?? ""] ?? MAX_AMOUNT;
}
