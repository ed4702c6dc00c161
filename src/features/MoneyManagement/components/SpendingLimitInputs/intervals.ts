/** The intervals that the app offers; the service has more. */
export const SPENDING_LIMIT_INTERVALS = [
	{ value: "DAILY", message: "intervalDaily" },
	{ value: "WEEKLY", message: "intervalWeekly" },
	{ value: "MONTHLY", message: "intervalMonthly" },
] as const;

/** The amounts suggested for each interval, in the account's currency. */
export const SUGGESTED_AMOUNTS: Partial<Record<string, number>> = {
	DAILY: 1000,
	WEEKLY: 5000,
	MONTHLY: 10_000,
};

export const MIN_SPENDING_LIMIT = 1;
const FALLBACK_MAXIMUM = 20_000;
const DEFAULT_MAXIMA_BY_INTERVAL: Partial<Record<string, number>> = {
	DAILY: 10_000,
	MONTHLY: 50_000,
};

type AccountMaxima =
	readonly { interval?: string | null; amount?: number | null }[] | null | undefined;

/** The account's own maximum for this interval, or else the default. */
export function maximumFor(interval: string | undefined, maxima: AccountMaxima): number {
	const accountMaximum = interval
		? maxima?.findLast((maximum) => maximum.interval === interval)
		: undefined;
	if (accountMaximum) return accountMaximum.amount || FALLBACK_MAXIMUM;
	return DEFAULT_MAXIMA_BY_INTERVAL[interval ?? ""] ?? FALLBACK_MAXIMUM;
}
