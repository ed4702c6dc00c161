import type { JobCreateLineItemAttributes } from "../../core/arguments.generated";
import type { Context, Row } from "../../core/types";
import { lineItemsOf } from "../LineItem/amounts";
import { addToCatalogue } from "../LineItem/lineItemInput";

/**
 * Creates the line items of a new job. A user without the right to see prices sends none. They are then taken from the
 * quote's line item, or from the one with the same name on the request.
 */
export function createJobLineItems(
	job: Row,
	lineItems: readonly JobCreateLineItemAttributes[],
	request: Row | undefined,
	context: Context,
): void {
	const { db } = context;
	const requestedItems = request ? [...lineItemsOf(db, request)] : [];
	for (const { quoteLineItemId, saveToProductsAndServices, ...fields } of lineItems) {
		addToCatalogue({ ...fields, saveToProductsAndServices }, context);
		const requestedIndex = requestedItems.findIndex(({ name }) => name === fields.name);
		// Each requested line item is the source of only one of the job's.
		const requestedItem =
			requestedIndex < 0 ? undefined : requestedItems.splice(requestedIndex, 1)[0];
		const source = db.get(quoteLineItemId) ?? requestedItem;
		db.create("JobLineItem", {
			...fields,
			jobId: job.id,
			unitPrice: fields.unitPrice ?? source?.unitPrice ?? 0,
			unitCost: fields.unitCost ?? source?.unitCost ?? 0,
			image: source?.image ?? null,
			quantity: fields.quantity ?? 1,
			taxable: Boolean(fields.taxable),
		});
	}
}
