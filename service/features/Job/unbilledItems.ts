import { decodeId, type Records } from "../../core/records";
import type { Row } from "../../core/types";
import { costOf, lineItemsOf, roundToCents, sum } from "../LineItem/amounts";

/** What invoices have billed of a job. */
interface BilledWork {
	/** The job's line items that the invoices were made for, as they were then. */
	madeFor: Row[];
	/** What the invoices list now, since users change them. */
	lines: Row[];
}

/** The work that an invoice bills. Its lines have the ids of the job's line items, unless the user has typed them. */
export function billedLinesOf(invoice: Row, db: Records): Row[] {
	// A deposit isn't work. Its own invoice is deducted from the others.
	if (invoice.depositToDeduct) return [];
	return lineItemsOf(db, invoice)
		.filter(({ depositInvoiceId }) => !depositInvoiceId)
		.map((line) => ({ ...line, id: line.jobLineItemId ?? line.id }));
}

/** What these invoices have billed. `isCounted` chooses from their lines. */
export function billedWorkOf(
	invoices: readonly Row[],
	db: Records,
	isCounted: (line: Row, invoiceIndex: number) => boolean = () => true,
): BilledWork {
	const madeFor: Row[] = [];
	const lines: Row[] = [];
	for (const [index, invoice] of invoices.entries()) {
		const isLineCounted = (line: Row) => isCounted(line, index);
		madeFor.push(...(invoice.madeFor ?? []).filter(isLineCounted));
		lines.push(...billedLinesOf(invoice, db).filter(isLineCounted));
	}
	return { madeFor, lines };
}

/**
 * What is due of a line item that costs this much now. All amounts between what its invoices were made for and what they
 * list now are settled.
 */
function dueAmountOf(cost: number, billedAmount: number, amountMadeFor: number): number {
	const lowestSettled = Math.min(billedAmount, amountMadeFor);
	const highestSettled = Math.max(billedAmount, amountMadeFor);
	return roundToCents(cost - Math.max(lowestSettled, Math.min(cost, highestSettled)));
}

/** Line items that were billed and that the job no longer has. They cost nothing now. */
function removedItemsOf(work: readonly Row[], billedLines: readonly Row[]): Row[] {
	const removedItems = new Map<string, Row>();
	for (const line of billedLines) removedItems.set(line.id, { ...line, share: 1, quantity: 0 });
	for (const { id } of work) removedItems.delete(id);
	return [...removedItems.values()];
}

/** A line that the user has typed on an invoice. It pays for work with the same name, once. */
interface TypedLine {
	line: Row;
	/** What it hasn't paid for yet. */
	remainingAmount: number;
}

/** Whether the typed line was on its invoice before this work was added to an unbilled visit. Ids count upwards. */
const isOlderThan = ({ isNewWork, id }: Row, line: Row): boolean =>
	isNewWork && Number(decodeId(line.id)) < Number(decodeId(id));

/** The due part of a line item: the quantity that was added, or one amount if the price has changed, too. */
function duePartOf(item: Row, dueAmount: number, billedLines: readonly Row[]): Row {
	const addedQuantity = { ...item, quantity: roundToCents(dueAmount / item.unitPrice) };
	const isSamePrice = billedLines.every(({ unitPrice }) => unitPrice === item.unitPrice);
	if (dueAmount > 0 && isSamePrice && costOf(addedQuantity) === dueAmount) return addedQuantity;
	return { ...item, quantity: 1, unitPrice: dueAmount };
}

/** What invoices leave of this work, line item by line item. The table in `dueWork.ts` has the cases. */
export function unbilledItemsOf(workItems: readonly Row[], { madeFor, lines }: BilledWork): Row[] {
	const isTyped = (line: Row) => !line.jobLineItemId && !madeFor.some(({ id }) => id === line.id);
	const typedLines: TypedLine[] = lines
		.filter(isTyped)
		.map((line) => ({ line, remainingAmount: costOf(line) }));
	const billedLines = lines.filter((line) => !isTyped(line));

	const unbilledItems: Row[] = [];
	for (const item of [...workItems, ...removedItemsOf(workItems, billedLines)]) {
		const cost = costOf(item);
		const linesOfItem = billedLines.filter(({ id }) => id === item.id);
		const earlierVersions = madeFor.filter(({ id }) => id === item.id);
		const billedAmount = sum(linesOfItem.map(costOf));
		let dueAmount = dueAmountOf(cost, billedAmount, sum(earlierVersions.map(costOf)));
		const typedLinesOfItem = typedLines.filter(
			({ line }) => line.name === item.name && !isOlderThan(item, line),
		);
		for (const typedLine of typedLinesOfItem) {
			const coveredAmount = Math.max(0, Math.min(dueAmount, typedLine.remainingAmount));
			dueAmount = roundToCents(dueAmount - coveredAmount);
			typedLine.remainingAmount = roundToCents(typedLine.remainingAmount - coveredAmount);
		}
		const isUnbilled = dueAmount === cost && !linesOfItem.length && !earlierVersions.length;
		if (isUnbilled) {
			unbilledItems.push(item);
		} else if (dueAmount) {
			const allLines = [...linesOfItem, ...typedLinesOfItem.map(({ line }) => line)];
			unbilledItems.push(duePartOf(item, dueAmount, allLines));
		}
	}
	// No invoice gives money back.
	const isCredit = sum(unbilledItems.map(costOf)) <= 0 && unbilledItems.some(costOf);
	return isCredit ? [] : unbilledItems;
}
