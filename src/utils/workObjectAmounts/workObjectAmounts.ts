import { CostModifierTypeEnum } from "@/graphql/enums";
import { roundToCents } from "@/utils/format";

/**
 * Converts between the two forms of a share of the subtotal: returns the amount for a percentage, or the percentage for
 * an amount. Unrounded. Undefined if the subtotal is zero.
 */
export function calculateWorkObjectSecondaryAmount(
	type: CostModifierTypeEnum,
	subtotal: number,
	value: number,
): number | undefined {
	if (subtotal === 0) return undefined;
	return type === CostModifierTypeEnum.PERCENT
		? (subtotal * value) / 100
		: (value * 100) / subtotal;
}

/** A ratio as a percentage without the sign: "50" for half, "33.33" for a third. */
export function toPercentage(ratio: number | null | undefined): string {
	// Rounded, because 0.07 * 100 is slightly more than 7.
	const percentage = Number(((ratio ?? 0) * 100).toFixed(2));
	return Number.isInteger(percentage) ? String(percentage) : percentage.toFixed(2);
}

/** Rounds the parts of a sum so that they still add up: the last part takes the rounding difference. */
export function roundParts(amounts: readonly number[]): number[] {
	if (amounts.length === 0) return [];
	const roundedParts = amounts.slice(0, -1).map(roundToCents);
	const lastPart = sumAmounts([sumAmounts(amounts), -sumAmounts(roundedParts)]);
	return [...roundedParts, lastPart];
}

/** Rounded to cents: plain sums drift, and three times 999.99 would be more than 2999.97. */
export const sumAmounts = (amounts: readonly (number | null | undefined)[]): number =>
	Number(amounts.reduce<number>((sum, amount) => sum + (amount ?? 0), 0).toFixed(2));
