import { useMemo } from "react";
import type { Discount } from "@/components/DiscountCard";
import { FinancialCalculator, sumByTax } from "@/features/LineItem";
import { type InvoiceCreateFormState, useWatchInvoice } from "./formState";

type PricedFormValues = Pick<InvoiceCreateFormState, "lineItems" | "discount" | "taxRate">;

/** The amounts of an unsaved invoice. They match those of the service to the cent. */
export function getInvoiceTotals({ lineItems, discount, taxRate }: PricedFormValues) {
	const calculator = new FinancialCalculator()
		.setLineItems(sumByTax(lineItems))
		.setDiscount(discount.discountRate, discount.discountType)
		.setTax(taxRate ? { totalRate: { rate: taxRate.tax, id: taxRate.id } } : undefined);
	return {
		subtotal: calculator.subtotal,
		discountToApply: calculator.discountAmount,
		taxToApply: (taxRate && calculator.taxesDue?.[taxRate.id]) ?? 0,
		total: calculator.total,
	};
}

/** Recalculates the amounts only when a field with a price changes. */
export function useDerivedInvoiceCreateFormState() {
	const [lineItems, discount, taxRate] = useWatchInvoice({
		name: ["lineItems", "discount", "taxRate"],
	});
	return useMemo(
		() => getInvoiceTotals({ lineItems, discount, taxRate }),
		[lineItems, discount, taxRate],
	);
}

/** Undefined if there is no discount. */
export const buildDiscountData = (
	discountAmount: number,
	discountOptions: InvoiceCreateFormState["discount"],
): Discount | undefined =>
	discountOptions.discountRate > 0 ? { discountAmount, discountOptions } : undefined;
