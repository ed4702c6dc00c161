import { useMemo } from "react";
import { roundToCents } from "@/utils/format";
import type { ChosenTaxRate, SaleLine } from "../wizard";

interface Sale {
	lineItems: readonly Partial<Pick<SaleLine, "cost">>[];
	selectedTaxRate?: Pick<ChosenTaxRate, "tax"> | null;
	tipAmount?: number;
}

export function calculatePayment({ lineItems, selectedTaxRate, tipAmount = 0 }: Sale) {
	const subtotal = lineItems.reduce((sum, { cost = 0 }) => sum + cost, 0);
	// The order matters: the last digit of a double decides how a tie is rounded.
	const taxAmount = roundToCents(subtotal * ((selectedTaxRate?.tax ?? 0) / 100));
	return { subtotal, taxAmount, total: subtotal + taxAmount + tipAmount };
}

/** A preview: the amount charged is what the service says is due. */
export const usePosPaymentCalculation = ({ lineItems, selectedTaxRate, tipAmount }: Sale) =>
	useMemo(
		() => calculatePayment({ lineItems, selectedTaxRate, tipAmount }),
		[lineItems, selectedTaxRate, tipAmount],
	);
