import { sumOf } from "@/utils/workObjectAmounts";

interface Priced {
	quantity?: number | null;
	unitPrice?: number | null;
}

/** Calculated like the service: each line item is rounded to the cent first. */
export const getSubtotal = (items: readonly Priced[]): number =>
	sumOf(items.map(({ quantity, unitPrice }) => sumOf([(quantity ?? 1) * (unitPrice ?? 0)])));
