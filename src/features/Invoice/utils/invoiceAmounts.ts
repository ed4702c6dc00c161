import type { Discount } from "@/components/DiscountCard";
import { BriskoPaymentTransactionStatus, PaymentRecordAdjustmentType } from "@/graphql/enums";
import { roundToCents } from "@/utils/format";
import { sumOf } from "@/utils/workObjectAmounts";
import type { Invoice, InvoicePermissions } from "../hooks";

/** What the client got off for having brought another one; the discount's amount holds it as well. */
export function getReferralCredit({ amounts }: Pick<Invoice, "amounts">): number | undefined {
	if (!amounts) return undefined;
	const credit = roundToCents(amounts.discountAmount - amounts.legacyDiscountAmount);
	return credit > 0 ? credit : undefined;
}

/**
 * What a discount is a share of: a deposit that was billed before stands among the lines, but takes from the total
 * alone. Goods that were taken back belong to a line of the job, or are taxed.
 */
export function getDiscountableTotal({
	amounts,
	lineItems,
}: Pick<Invoice, "amounts" | "lineItems">) {
	const deposits = lineItems.nodes.filter(
		({ cost, taxable, jobLineItem }) => (cost ?? 0) < 0 && !taxable && !jobLineItem,
	);
	return roundToCents((amounts?.subtotal ?? 0) - sumOf(deposits.map(({ cost }) => cost)));
}

/** The discount without the referral credit, which has a card of its own. */
export function getDiscount(invoice: Pick<Invoice, "amounts" | "discount">): Discount | undefined {
	const { amounts, discount } = invoice;
	if (!amounts || !discount || discount.rate <= 0) return undefined;
	return {
		discountAmount: roundToCents(amounts.discountAmount - (getReferralCredit(invoice) ?? 0)),
		discountOptions: { discountRate: discount.rate, discountType: discount.type },
	};
}

/**
 * Nobody is asked to pay twice, so not for a financed invoice either: the lender pays that one.
 * Whoever may not see prices can't take money.
 */
export const canCollectPayment = (
	{ client, amounts, consumerFinancing }: Invoice,
	{ canMakePayments, canViewPricing }: InvoicePermissions,
): boolean =>
	canMakePayments &&
	canViewPricing &&
	Boolean(client) &&
	(amounts?.invoiceBalance ?? 0) > 0 &&
	!consumerFinancing?.isFinanced;

/** Without refunds, which stand under their payment. */
export const getPayments = ({ paymentRecords }: Pick<Invoice, "paymentRecords">) =>
	(paymentRecords?.nodes ?? []).filter(
		({ adjustmentType }) => adjustmentType !== PaymentRecordAdjustmentType.REFUND,
	);

/** When the latest payment that holds was made. What was paid outside the system has no status. */
export const getPaidDate = (invoice: Pick<Invoice, "paymentRecords">): string | undefined =>
	getPayments(invoice)
		.filter(
			({ briskoPaymentTransactionStatus: status }) =>
				!status || status === BriskoPaymentTransactionStatus.SUCCEEDED,
		)
		.map(({ entryDate }) => entryDate)
		.sort()
		.at(-1);
