import { toCents } from "@/utils/format";
import { EXPRESS_OPTION } from "./wizard";

/** An amount as its field holds it. */
type EnteredAmount = number | string | null | undefined;

/** Amounts are compared in whole cents, as banks calculate them. */
const toEnteredCents = (amount: EnteredAmount) => toCents(Number(amount ?? 0));
const getFeeCents = (cents: number, feePercentage: number) =>
	Math.round((cents * feePercentage) / 100);

/** The fee of a transfer, to the cent. */
export const calculateFeeAmount = (amount: EnteredAmount, feePercentage: number): number =>
	getFeeCents(toEnteredCents(amount), feePercentage) / 100;

/** The largest amount that the available money covers together with its fee. */
export function getLargestAmount(available: number, feePercentage: number): number {
	const availableCents = toCents(available);
	let cents = Math.ceil(availableCents / (1 + feePercentage / 100));
	// The fee is rounded, so this may be a few cents too much.
	while (cents > 0 && cents + getFeeCents(cents, feePercentage) > availableCents) cents--;
	return cents / 100;
}

export interface TransferLimits {
	availableBalance: number | null | undefined;
	dailyStandardAchLimit: number | null | undefined;
	dailyExpressAchLimit: number | null | undefined;
	expressFeePercentage: number;
}

/** The daily limit and the fee of transfers at this speed. Only express transfers have a fee. */
function getSpeedTerms(speed: string | undefined, limits: TransferLimits) {
	return speed === EXPRESS_OPTION
		? { dailyLimit: limits.dailyExpressAchLimit, feePercentage: limits.expressFeePercentage }
		: { dailyLimit: limits.dailyStandardAchLimit, feePercentage: 0 };
}

const MIN_TRANSFER_CENTS = 100;

/** `excess` is the amount above the daily limit. */
type AmountProblem = "too little" | "no funds" | { excess: number };

/** The first rule that an amount breaks. Unknown limits are ignored: the service decides. */
export function findAmountProblem(
	amount: EnteredAmount,
	speed: string | undefined,
	limits: TransferLimits,
): AmountProblem | undefined {
	const { availableBalance } = limits;
	const { dailyLimit, feePercentage } = getSpeedTerms(speed, limits);
	const cents = toEnteredCents(amount);
	if (cents < MIN_TRANSFER_CENTS) return "too little";
	const totalCents = cents + getFeeCents(cents, feePercentage);
	if (availableBalance != null && totalCents > toCents(availableBalance)) return "no funds";
	if (dailyLimit != null && totalCents > toCents(dailyLimit))
		return { excess: (totalCents - toCents(dailyLimit)) / 100 };
	return undefined;
}

interface LargestTransfer {
	amount: number;
	/** Whether the daily limit determines the amount, not the balance. */
	isDailyLimit: boolean;
}

/** The most that can be sent at this speed; undefined if neither the limit nor the balance is known. */
export function getLargestTransfer(
	speed: string | undefined,
	limits: TransferLimits,
): LargestTransfer | undefined {
	const { availableBalance } = limits;
	const { dailyLimit, feePercentage } = getSpeedTerms(speed, limits);
	if (availableBalance == null) {
		if (dailyLimit == null) return undefined;
		return { amount: dailyLimit, isDailyLimit: true };
	}
	if (dailyLimit == null) return { amount: availableBalance, isDailyLimit: false };
	const isDailyLimit = availableBalance >= dailyLimit;
	const available = isDailyLimit ? dailyLimit : availableBalance;
	return { amount: getLargestAmount(available, feePercentage), isDailyLimit };
}
