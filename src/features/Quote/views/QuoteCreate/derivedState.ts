import { useMemo } from "react";
import { FinancialCalculator, sumByTax } from "@/features/LineItem";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { type QuoteCreateFormState, useWatchQuote } from "./formState";

type PricedFields = Pick<
	QuoteCreateFormState,
	"choiceSets" | "lineItems" | "discount" | "taxRate" | "deposit"
>;

/** The amounts of an unsaved quote. They match those of the service to the cent. */
export function getQuoteTotals({
	choiceSets,
	lineItems,
	discount,
	taxRate,
	deposit,
}: PricedFields) {
	const options = (choiceSets ?? []).flatMap((set) => set.options);
	// Optional line items count only if they are pre-selected.
	const countedItems = [...options, ...(lineItems ?? [])].filter(
		({ optional, recommended }) => !optional || recommended,
	);
	const totals = new FinancialCalculator()
		.setLineItems(sumByTax(countedItems))
		.setDiscount(discount?.discountRate, discount?.discountType ?? CostModifierTypeEnum.PERCENT)
		.setDeposit(deposit?.rate, deposit?.type ?? CostModifierTypeEnum.PERCENT)
		.setTax(
			taxRate && {
				totalRate: { rate: taxRate.tax, id: taxRate.id },
				components: (taxRate.components ?? []).map(({ tax, id }) => ({ rate: tax, id })),
			},
		);
	return {
		subtotal: totals.subtotal,
		discountToApply: totals.discountAmount,
		taxToApply: (taxRate && totals.taxesDue?.[taxRate.id]) ?? 0,
		total: totals.total,
		// After line items were removed, the total may be lower than the deposit.
		depositAmount: Math.max(0, Math.min(totals.depositAmount, totals.total)),
	};
}

/** Recalculates the amounts only when a field with a price changes. */
export function useDerivedQuoteCreateFormState() {
	const [choiceSets, lineItems, discount, taxRate, deposit] = useWatchQuote({
		name: ["choiceSets", "lineItems", "discount", "taxRate", "deposit"],
	});
	return useMemo(
		() => getQuoteTotals({ choiceSets, lineItems, discount, taxRate, deposit }),
		[choiceSets, lineItems, discount, taxRate, deposit],
	);
}
