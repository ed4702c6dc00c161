import type { Discount } from "@/components/DiscountCard";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import type { Quote } from "../hooks";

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
