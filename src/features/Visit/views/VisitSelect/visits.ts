import { ORDERED_VISIT_STATUSES } from "@/components/VisitStatusChips";
import { billJobLineItem, type InvoiceLineItem } from "@/features/LineItem";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import type { VisitToInvoice } from "./useVisitSelectQuery";

const [, ...order] = ORDERED_VISIT_STATUSES;
const placeOf = ({ visitStatus }: VisitToInvoice) =>
	(order as readonly string[]).indexOf(visitStatus);

/** What is due or done first; within a status the service's order stays. */
export const sortVisits = (visits: readonly VisitToInvoice[]): VisitToInvoice[] =>
	[...visits].sort((one, other) => placeOf(one) - placeOf(other));

/**
 * The visits as lines of an invoice. Each line gets an id of its own, as several visits may have the same
 * line of the job; a visit without lines gets one to be priced.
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
		return visit.lineItems.nodes.map((item) => billJobLineItem(item, date));
	});
