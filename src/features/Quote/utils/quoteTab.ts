import type { Discount } from "@/components/DiscountCard";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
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

/** The newest change that the client has requested. Its text is shown until the quote is sent again. */
export function getRequestedChange({
	quoteStatus,
	requestedChanges,
}: Pick<Quote, "quoteStatus" | "requestedChanges">) {
	const newest = requestedChanges.nodes[0];
	return newest && { newest, isWaiting: quoteStatus === QuoteStatusTypeEnum.CHANGES_REQUESTED };
}
