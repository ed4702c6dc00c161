import { ORDERED_VISIT_STATUSES } from "@/components/VisitStatusChips";
import { compareStartDates } from "@/features/Job/forScreens";
import { type InvoiceLineItem, toInvoiceLineItem } from "@/features/LineItem";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import type { VisitToInvoice } from "./useVisitSelectQuery";

const [, ...order] = ORDERED_VISIT_STATUSES;
const placeOf = ({ visitStatus }: VisitToInvoice) =>
	(order as readonly string[]).indexOf(visitStatus);

/** Sorts due and completed visits first, and those of a status by date. The invoice lists them in this order. */
export const sortVisits = (visits: readonly VisitToInvoice[]): VisitToInvoice[] =>
	[...visits].sort((one, other) => placeOf(one) - placeOf(other) || compareStartDates(one, other));

/**
 * Converts the visits to line items of an invoice. Each gets a new id, since several visits may share a line item of
 * the job. A visit without line items gets one without a price.
 */
export const buildLineItems = (
	visits: readonly VisitToInvoice[],
	nameOf: (visit: VisitToInvoice) => string,
): InvoiceLineItem[] =>
	visits.flatMap((visit): InvoiceLineItem[] => {
		const date = visit.startAt;
		if (!visit.lineItems.nodes.length)
			return [
				{
					id: randomUUID(),
					name: nameOf(visit),
					description: "",
					quantity: 1,
					unitPrice: 0,
					cost: 0,
					category: ProductsAndServicesCategory.SERVICE,
					taxable: true,
					date,
				},
			];
		return visit.lineItems.nodes.map((item) => toInvoiceLineItem(item, date));
	});
