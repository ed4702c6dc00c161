import type { Discount } from "@/components/DiscountCard";
import { BriskoPaymentTransactionStatus, PaymentRecordAdjustmentType } from "@/graphql/enums";
import { roundToCents } from "@/utils/format";
import { sumAmounts } from "@/utils/workObjectAmounts";
import type { Invoice, InvoicePermissions } from "../hooks";

/** The client's credit for a referral. The service includes it in the discount's amount. */
export function getReferralCredit({ amounts }: Pick<Invoice, "amounts">): number | undefined {
	if (!amounts) return undefined;
	const credit = roundToCents(amounts.discountAmount - amounts.legacyDiscountAmount);
	return credit > 0 ? credit : undefined;
}

/**
 * The amount that a percentage discount applies to. A deposit that was billed earlier is a negative line item, but
 * must not reduce this amount. Only a job's invoice has deposits. Its other negative line items, such as returned goods,
 * belong to the job or are taxed.
 */
export function getDiscountableTotal({
	amounts,
	lineItems,
	jobs,
}: Pick<Invoice, "amounts" | "lineItems" | "jobs">) {
	if (jobs?.nodes.length === 0) return amounts?.subtotal ?? 0;
	const deposits = lineItems.nodes.filter(
		({ cost, taxable, jobLineItem }) => (cost ?? 0) < 0 && !taxable && !jobLineItem,
	);
	return roundToCents((amounts?.subtotal ?? 0) - sumAmounts(deposits.map(({ cost }) => cost)));
}

/** The discount without the referral credit, which is shown separately. */
export function getDiscount(invoice: Pick<Invoice, "amounts" | "discount">): Discount | undefined {
	const { amounts, discount } = invoice;
	if (!amounts || !discount || discount.rate <= 0) return undefined;
	return {
		discountAmount: roundToCents(amounts.discountAmount - (getReferralCredit(invoice) ?? 0)),
		discountOptions: { discountRate: discount.rate, discountType: discount.type },
	};
}

/**
 * A financed invoice is paid by the lender, so the client must not pay it again. Taking payments requires the right to
 * see prices.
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

/** The date of the latest payment that counts towards the balance, refunded or not. */
export function getPaidDate({
	paymentRecords,
}: Pick<Invoice, "paymentRecords">): string | undefined {
	const countedPayments = (paymentRecords?.nodes ?? []).filter(
		({ adjustmentType, briskoPaymentTransactionStatus: status }) =>
			adjustmentType !== PaymentRecordAdjustmentType.REFUND &&
			status !== BriskoPaymentTransactionStatus.FAILED &&
			status !== BriskoPaymentTransactionStatus.DISPUTED,
	);
	const dates = countedPayments.map(({ entryDate }) => entryDate);
	return dates.sort().at(-1);
}
