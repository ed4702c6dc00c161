import { sumAmounts } from "@/utils/workObjectAmounts";

interface Priced {
	quantity?: number | null;
	unitPrice?: number | null;
}

/** Calculated like the service: each line item is rounded to the cent first. */
export const getSubtotal = (items: readonly Priced[]): number =>
	sumAmounts(
		items.map(({ quantity, unitPrice }) => sumAmounts([(quantity ?? 1) * (unitPrice ?? 0)])),
	);
