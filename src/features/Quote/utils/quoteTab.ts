import type { Discount } from "@/components/DiscountCard";
import type { CardLineItem } from "@/features/LineItem";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import type { Quote } from "../hooks";

type QuoteLineItem = Quote["lineItems"]["nodes"][number];

/** A line of the quote as the card and the line's form take it. */
export const fragmentToLineItem = (item: QuoteLineItem) =>
	({
		id: item.id,
		name: item.name,
		description: item.description,
		quantity: item.quantity,
		category: item.category,
		unitPrice: item.unitPrice,
		taxable: item.taxable,
		cost: item.cost,
		optional: item.optional,
		recommended: item.recommended ?? false,
		image: item.image,
		textOnly: item.textOnly,
	}) satisfies CardLineItem;

/** None when nothing is taken off. */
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

/** What the client wants otherwise, newest first; its text shows until the quote goes out again. */
export function getRequestedChange({
	quoteStatus,
	requestedChanges,
}: Pick<Quote, "quoteStatus" | "requestedChanges">) {
	const newest = requestedChanges.nodes[0];
	return newest && { newest, isWaiting: quoteStatus === QuoteStatusTypeEnum.CHANGES_REQUESTED };
}
