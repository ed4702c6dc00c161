import type { Context, Fields, RootResolver, Row } from "../../core/types";
import { lineItemsOfVisit, sharesLineItems } from "../Visit/visitLineItems";
import { lineItemMutationsOf } from "./changeLineItems";
import { addToCatalogue, checkName, toStoredFields } from "./lineItemInput";

/*
 * A visit has the line items of its job. If the job repeats, the visit stores its own values for them: a line item that
 * is added to one visit gets the quantity 0 on the job, and one that is removed gets the quantity 0 on the visit.
 */

const jobLineItemMutations = lineItemMutationsOf("Job");

/** Whether a change on this visit is one of the job, since all of its visits have the same line items. */
const isSharedWithJob = ({ jobId }: Row, { db }: Context): boolean =>
	sharesLineItems(db.getOrThrow("Job", jobId));

function changeJob(mutate: RootResolver, visit: Row, input: Fields, context: Context) {
	void mutate({ jobId: visit.jobId, input }, context);
	return { visit };
}

/** Stores a visit's own values for line items of its job, by the line items' ids. */
function storeOwnValues(visit: Row, valuesById: Record<string, Fields>, { db }: Context) {
	const ownLines: Record<string, Fields> = { ...visit.ownLines };
	for (const [id, values] of Object.entries(valuesById))
		ownLines[id] = { ...ownLines[id], ...values };
	return { visit: db.update(visit, { ownLines }) };
}

export const visitCreateLineItems: RootResolver = ({ visitId, input }, context) => {
	const { db } = context;
	const visit = db.getOrThrow("Visit", visitId);
	const isNewWork = !visit.invoiceId;
	const lineItems: Fields[] = input.lineItems.map((lineItem: Fields) => ({
		...lineItem,
		isNewWork,
	}));
	if (isSharedWithJob(visit, context))
		return changeJob(jobLineItemMutations.create, visit, { lineItems }, context);

	lineItems.forEach(checkName);
	const createdItems: Row[] = [];
	const quantitiesById: Record<string, Fields> = {};
	for (const lineItem of lineItems) {
		addToCatalogue(lineItem, context);
		const createdItem = db.create("JobLineItem", {
			category: "SERVICE",
			taxable: false,
			...toStoredFields(lineItem, context),
			// A line item added to one visit of a repeating job isn't on the other visits.
			quantity: 0,
			jobId: visit.jobId,
		});
		createdItems.push(createdItem);
		quantitiesById[createdItem.id] = { quantity: lineItem.quantity ?? 1 };
	}
	const copies = createdItems.map((item) => ({ ...item }));
	db.update(visit, { keptLines: visit.keptLines && [...visit.keptLines, ...copies] });
	return storeOwnValues(visit, quantitiesById, context);
};

export const visitEditLineItems: RootResolver = ({ visitId, input }, context) => {
	const visit = context.db.getOrThrow("Visit", visitId);
	if (isSharedWithJob(visit, context))
		return changeJob(jobLineItemMutations.edit, visit, input, context);

	input.lineItems.forEach(checkName);
	// A finished visit may have a line item that its job no longer has.
	const itemIds = new Set(lineItemsOfVisit(visit, context.db).map(({ id }) => id));
	const changesById: Record<string, Fields> = {};
	for (const { lineItemId, ...changes } of input.lineItems) {
		if (!itemIds.has(lineItemId)) throw new Error("JobLineItem not found");
		changesById[lineItemId] = toStoredFields(changes, context);
	}
	return storeOwnValues(visit, changesById, context);
};

export const visitDeleteLineItems: RootResolver = ({ visitId, input }, context) => {
	const visit = context.db.getOrThrow("Visit", visitId);
	if (isSharedWithJob(visit, context))
		return changeJob(jobLineItemMutations.remove, visit, input, context);

	const quantitiesById: Record<string, Fields> = {};
	for (const id of input.lineItemIds) quantitiesById[id] = { quantity: 0 };
	return storeOwnValues(visit, quantitiesById, context);
};
