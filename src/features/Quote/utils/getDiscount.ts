import type { Discount } from "@/components/DiscountCard";
import type { Quote } from "../hooks";

/** Undefined if there is no discount. */
export function getDiscount({
	amounts,
	discount,
}: Pick<Quote, "amounts" | "discount">): Discount | undefined {
	if (!amounts || !discount || discount.rate <= 0) return undefined;
	return {
		discountAmount: amounts.discountAmount,
		discountOptions: { discountRate: discount.rate, discountType: discount.type },
	};
}
