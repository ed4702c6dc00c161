import { sumAmounts } from "@/utils/workObjectAmounts";

interface PricedItem {
	quantity?: number | null;
	unitPrice?: number | null;
}

/** Calculated like the service: each line item is rounded to the cent first. */
export const getSubtotal = (items: readonly PricedItem[]): number =>
	sumAmounts(
		items.map(({ quantity, unitPrice }) => sumAmounts([(quantity ?? 1) * (unitPrice ?? 0)])),
	);
