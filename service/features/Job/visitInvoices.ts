import { UserError } from "../../core/errors";
import type { Context, Row } from "../../core/types";
import { applyDiscountAndDeposits, creditDeposits } from "./deposits";
import { addLineItems, createDraftInvoice } from "./draftInvoice";
import { dueItemsOfVisit, invoicesOfVisit } from "./dueWork";

/** Adds the visit to an invoice. If its start has passed, it is marked as completed. */
export function addVisitToInvoice(visit: Row, invoice: Row, { db, now }: Context): void {
	const currentTime = now.toISOString();
	const visitIds = new Set([...(invoice.visitIds ?? []), visit.id]);
	db.update(invoice, { visitIds: [...visitIds] });
	const hasStarted = visit.startAt && visit.startAt <= currentTime;
	const completion =
		visit.isComplete || hasStarted
			? { isComplete: true, completedAt: visit.completedAt ?? currentTime }
			: {};
	db.update(visit, { invoiceId: invoice.id, ...completion });
}

/** Makes a visit due again, since this invoice doesn't bill it any more. An earlier one may still bill a part. */
export function removeVisitFromInvoice(
	visit: Row,
	invoice: Row,
	{ db }: Pick<Context, "db">,
): void {
	db.update(invoice, { visitIds: invoice.visitIds?.filter((id: string) => id !== visit.id) });
	db.update(visit, { invoiceId: invoicesOfVisit(visit, db).at(-1)?.id ?? null });
}

/** Creates an invoice for visits that have prices of their own. */
export function invoiceVisits(job: Row, visits: readonly Row[], context: Context) {
	const items = visits.flatMap((visit) => dueItemsOfVisit(visit, context.db));
	if (!items.length) throw new UserError("visitIds", "There is nothing to invoice on this visit");
	const invoice = createDraftInvoice(job, context);
	addLineItems(invoice, items, context);
	applyDiscountAndDeposits(invoice, job, context);
	creditDeposits(job, context);
	for (const visit of visits) addVisitToInvoice(visit, invoice, context);
	return { invoice };
}
