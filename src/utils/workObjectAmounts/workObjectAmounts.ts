import { CostModifierTypeEnum } from "@/graphql/enums";
import { roundToCents } from "@/utils/format";

/**
 * The other side of a share of the subtotal, unrounded: the amount that a percentage takes of it, or
 * the percentage that an amount makes. Of nothing there is no share.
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

/** A part of 1 in per cent, without the sign: "50" for half, "33.33" for a third. */
export function toPercentage(ratio: number | null | undefined): string {
	// 7 % of it is 0.07, and a hundred times that is a little more than 7.
	const percentage = Number(((ratio ?? 0) * 100).toFixed(2));
	return Number.isInteger(percentage) ? String(percentage) : percentage.toFixed(2);
}

/** Parts of a sum as people read them: the last one has what rounding took from the others or gave them. */
export function roundParts(amounts: readonly number[]): number[] {
	const others = amounts.slice(0, -1).map(roundToCents);
	return amounts.length ? [...others, sumOf([sumOf(amounts), -sumOf(others)])] : [];
}

/** In whole cents: plain sums drift, and three times 999.99 would be more than 2999.97. */
export const sumOf = (amounts: readonly (number | null | undefined)[]): number =>
	Number(amounts.reduce<number>((sum, amount) => sum + (amount ?? 0), 0).toFixed(2));
