import { useMemo } from "react";
import { FinancialCalculator, sumByTax } from "@/features/LineItem";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { type QuoteCreateFormState, useWatchQuote } from "./formState";

type Priced = Pick<
	QuoteCreateFormState,
	"choiceSets" | "lineItems" | "discount" | "taxRate" | "deposit"
>;

/** The amounts of a quote that isn't saved yet, to the cent those that the service will work out. */
export function getQuoteTotals({ choiceSets, lineItems, discount, taxRate, deposit }: Priced) {
	const counted = [...(choiceSets ?? []).flatMap(({ options }) => options), ...(lineItems ?? [])]
		// What the client may leave out counts while it is ticked for him.
		.filter(({ optional, recommended }) => !optional || recommended);
	const totals = new FinancialCalculator()
		.setLineItems(sumByTax(counted))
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
		// Fewer lines may cost less than the deposit that was asked for before.
		depositAmount: Math.max(0, Math.min(totals.depositAmount, totals.total)),
	};
}

/** Follows the money in the form, and nothing else that is typed into it. */
export function useDerivedQuoteCreateFormState() {
	const [choiceSets, lineItems, discount, taxRate, deposit] = useWatchQuote({
		name: ["choiceSets", "lineItems", "discount", "taxRate", "deposit"],
	});
	return useMemo(
		() => getQuoteTotals({ choiceSets, lineItems, discount, taxRate, deposit }),
		[choiceSets, lineItems, discount, taxRate, deposit],
	);
}
