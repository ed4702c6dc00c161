import type { Records } from "../../core/records";
import type { Context, Row } from "../../core/types";
import { amountsOf, costOf, lineItemsOf, roundToCents, sum } from "../LineItem/amounts";
import { agreedAmountsOf } from "./billingTerms";
import { addLineItems, createDraftInvoice } from "./draftInvoice";
import { itemsOfJob } from "./dueWork";
import { billedWorkOf, unbilledItemsOf } from "./unbilledItems";

/** The parts of the payment schedule of a job or a quote. A job's are each billed with an invoice of its own. */
export const instalmentsOf = (job: Row, db: Records): Row[] =>
	db.where("ScheduledInvoice", "progressInvoicingScheduleId", job.progressInvoicingScheduleId);

export const invoicesOfInstalment = (instalment: Row, db: Records): Row[] =>
	db.where("Invoice", "scheduledInvoiceId", instalment.id);

const amountOf = (instalment: Row): number => instalment.amount;

/**
 * The job's line items that the payment schedule was agreed on for: those of its first bill, as they were then. Before
 * it, those without what was added later.
 */
function itemsOfPaymentSchedule(job: Row, context: Context): Row[] {
	const { db } = context;
	const instalments = instalmentsOf(job, db);
	const scheduledTotal = sum(instalments.map(amountOf));
	const isAgreedOn = (items: readonly Row[]) => {
		const difference = roundToCents(agreedAmountsOf(job, context, items).total - scheduledTotal);
		// Each instalment may have been rounded by a cent.
		return Math.abs(difference) <= instalments.length / 100;
	};
	const [firstInvoice] = instalments.flatMap((instalment) => invoicesOfInstalment(instalment, db));
	const billedItems: Row[] = (firstInvoice?.madeFor ?? []).map(
		({ share: _, ...item }: Row) => item,
	);
	if (billedItems.length && isAgreedOn(billedItems)) return billedItems;

	const currentItems = itemsOfJob(job, context);
	const lastIndex = currentItems.findLastIndex((_, index) =>
		isAgreedOn(currentItems.slice(0, index + 1)),
	);
	return lastIndex < 0 ? currentItems : currentItems.slice(0, lastIndex + 1);
}

/**
 * Makes an invoice's total the agreed amount. It may differ by some cents, since each line item, the discount and the
 * tax were rounded. The tax or the largest line item makes up for it.
 */
function correctRounding(invoice: Row, agreedTotal: number, db: Records): void {
	const { total, taxAmount } = amountsOf(db, invoice);
	const difference = roundToCents(agreedTotal - total);
	// A larger difference follows from an earlier invoice that was changed by hand.
	if (!difference || Math.abs(difference) >= 1) return;
	if (taxAmount) {
		db.update(invoice, { taxRounding: difference });
		return;
	}
	const [largestItem] = [...lineItemsOf(db, invoice)].sort(
		(one, other) => costOf(other) - costOf(one),
	);
	if (!largestItem) return;
	const share = (costOf(largestItem) + difference) / largestItem.originalCost;
	db.update(largestItem, { share });
}

/** Bills one instalment. The last one gets what is left, so that all add up to the whole. */
export function billInstalment(instalment: Row, job: Row, context: Context): Row {
	const { db } = context;
	const instalments = instalmentsOf(job, db);
	const otherInstalments = instalments.filter((other) => other !== instalment);
	const otherInvoices = otherInstalments.flatMap((other) => invoicesOfInstalment(other, db));
	const items = itemsOfPaymentSchedule(job, context);
	const { total, discountAmount } = agreedAmountsOf(job, context, items);
	const isLast =
		otherInvoices.length === otherInstalments.length && sum(instalments.map(amountOf)) === total;

	// An instalment's amount includes tax and discount.
	const shareOf = ({ amount }: Row) => total && amount / total;
	const discountOf = (one: Row) => roundToCents(discountAmount * shareOf(one));
	const remainingDiscount = roundToCents(discountAmount - sum(otherInstalments.map(discountOf)));
	const discountRate = isLast ? remainingDiscount : discountOf(instalment);
	const invoice = createDraftInvoice(job, context, {
		scheduledInvoiceId: instalment.id,
		subject: instalment.description ?? job.title,
		discount: discountAmount ? { rate: discountRate, type: "Unit" } : null,
	});

	const remainingItems = unbilledItemsOf(items, billedWorkOf(otherInvoices, db));
	const remainingShareOf = (item: Row) => {
		const remainingCosts = remainingItems.filter(({ id }) => id === item.id).map(costOf);
		return sum(remainingCosts) / (costOf(item) || 1);
	};
	const billedItems = items.map((item) => ({
		...item,
		share: isLast ? remainingShareOf(item) : shareOf(instalment),
		originalCost: costOf(item),
	}));
	addLineItems(invoice, billedItems, context);

	const otherAmounts = otherInstalments.map((other) => roundToCents(other.amount));
	const remainingTotal = roundToCents(total - sum(otherAmounts));
	correctRounding(invoice, isLast ? remainingTotal : roundToCents(instalment.amount), db);
	return invoice;
}
