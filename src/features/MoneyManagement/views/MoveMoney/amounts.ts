import { EXPRESS_OPTION, STANDARD_OPTION } from "./wizard";

type Amount = number | string | null | undefined;

/** Amounts are compared in whole cents, as banks calculate them. */
const centsOf = (amount: Amount) => Math.round(Number(amount ?? 0) * 100);
const feeInCents = (cents: number, percentage: number) => Math.round((cents * percentage) / 100);

/** The fee of a transfer, to the cent. */
export const calculateFeeAmount = (amount: Amount, percentage: number): number =>
	feeInCents(centsOf(amount), percentage) / 100;

/** The largest amount that the available money covers together with its fee. */
export function largestAmount(available: number, percentage: number): number {
	const availableCents = centsOf(available);
	let cents = Math.ceil(availableCents / (1 + percentage / 100));
	while (cents > 0 && cents + feeInCents(cents, percentage) > availableCents) cents--;
	return cents / 100;
}

export interface TransferLimits {
	availableBalance: number | null | undefined;
	dailyStandardAchLimit: number | null | undefined;
	dailyExpressAchLimit: number | null | undefined;
	expressFeePercentage: number;
}

function limitsOf(speed: string | undefined, limits: TransferLimits) {
	const isExpress = speed === EXPRESS_OPTION;
	return {
		speed: isExpress ? EXPRESS_OPTION : STANDARD_OPTION,
		balance: limits.availableBalance,
		limit: isExpress ? limits.dailyExpressAchLimit : limits.dailyStandardAchLimit,
		percentage: isExpress ? limits.expressFeePercentage : 0,
	} as const;
}

type AmountProblem = "too little" | "no funds" | { excess: number };

/** The first rule that an amount breaks. Unknown limits are ignored: the service decides. */
export function amountProblem(
	amount: Amount,
	speed: string | undefined,
	limits: TransferLimits,
): AmountProblem | undefined {
	const { balance, limit, percentage } = limitsOf(speed, limits);
	const cents = centsOf(amount);
	if (cents < 100) return "too little";
	const total = cents + feeInCents(cents, percentage);
	if (balance != null && total > centsOf(balance)) return "no funds";
	if (limit != null && total > centsOf(limit)) return { excess: (total - centsOf(limit)) / 100 };
	return undefined;
}

/** The most that can be sent at this speed, and whether the limit or the balance determines it. */
export function getLargestTransfer(speed: string | undefined, limits: TransferLimits) {
	const { balance, limit, percentage } = limitsOf(speed, limits);
	if (balance == null) return limit == null ? undefined : { amount: limit, isLimit: true };
	if (limit == null) return { amount: balance, isLimit: false };
	const isLimit = balance >= limit;
	return { amount: largestAmount(isLimit ? limit : balance, percentage), isLimit };
}
