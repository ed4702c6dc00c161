import { useMemo } from "react";
import type { Discount } from "@/components/DiscountCard";
import { FinancialCalculator, sumByTax } from "@/features/LineItem";
import { type InvoiceCreateFormState, useWatchInvoice } from "./formState";

type Priced = Pick<InvoiceCreateFormState, "lineItems" | "discount" | "taxRate">;

/** The amounts of an invoice that isn't saved yet, to the cent those that the service will work out. */
export function getInvoiceTotals({ lineItems, discount, taxRate }: Priced) {
	const totals = new FinancialCalculator()
		.setLineItems(sumByTax(lineItems))
		.setDiscount(discount.discountRate, discount.discountType)
		.setTax(taxRate ? { totalRate: { rate: taxRate.tax, id: taxRate.id } } : undefined);
	return {
		subtotal: totals.subtotal,
		discountToApply: totals.discountAmount,
		taxToApply: (taxRate && totals.taxesDue?.[taxRate.id]) ?? 0,
		total: totals.total,
	};
}

/** Follows the money in the form, and nothing else that is typed into it. */
export function useDerivedInvoiceCreateFormState() {
	const [lineItems, discount, taxRate] = useWatchInvoice({
		name: ["lineItems", "discount", "taxRate"],
	});
	return useMemo(
		() => getInvoiceTotals({ lineItems, discount, taxRate }),
		[lineItems, discount, taxRate],
	);
}

/** None when nothing is taken off. */
export const buildDiscountData = (
	discountAmount: number,
	discountOptions: InvoiceCreateFormState["discount"],
): Discount | undefined =>
	discountOptions.discountRate > 0 ? { discountAmount, discountOptions } : undefined;
