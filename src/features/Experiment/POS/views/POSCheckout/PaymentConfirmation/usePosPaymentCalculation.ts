import { useMemo } from "react";
import { roundToCents } from "@/utils/format";
import { sumAmounts } from "@/utils/workObjectAmounts";
import type { ChosenTaxRate, SaleLine } from "../wizard";

interface Sale {
	lineItems: readonly Partial<Pick<SaleLine, "cost">>[];
	selectedTaxRate?: Pick<ChosenTaxRate, "tax"> | null;
	tipAmount?: number;
}

export function calculatePayment({ lineItems, selectedTaxRate, tipAmount = 0 }: Sale) {
	// Rounded before the tax, as the service does: the last digit of a double decides how half a cent is rounded.
	const subtotal = sumAmounts(lineItems.map(({ cost }) => cost));
	const taxAmount = roundToCents(subtotal * ((selectedTaxRate?.tax ?? 0) / 100));
	return { subtotal, taxAmount, total: sumAmounts([subtotal, taxAmount, tipAmount]) };
}

/** A preview: the amount charged is what the service says is due. */
export const usePosPaymentCalculation = ({ lineItems, selectedTaxRate, tipAmount }: Sale) =>
	useMemo(
		() => calculatePayment({ lineItems, selectedTaxRate, tipAmount }),
		[lineItems, selectedTaxRate, tipAmount],
	);
