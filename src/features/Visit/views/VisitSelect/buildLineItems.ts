import { type InvoiceLineItem, toInvoiceLineItem } from "@/features/LineItem";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import type { VisitToInvoice } from "./useVisitSelectQuery";

/**
 * Converts the visits to line items of an invoice. Each gets a new id, since several visits may share a line item of
 * the job. A visit without line items gets one without a price.
 */
export const buildLineItems = (
	visits: readonly VisitToInvoice[],
	getPlaceholderName: (visit: VisitToInvoice) => string,
): InvoiceLineItem[] =>
	visits.flatMap((visit): InvoiceLineItem[] => {
		const date = visit.startAt;
		if (visit.lineItems.nodes.length > 0)
			return visit.lineItems.nodes.map((lineItem) => toInvoiceLineItem(lineItem, date));
		const placeholder = {
			id: randomUUID(),
			name: getPlaceholderName(visit),
			description: "",
			quantity: 1,
			unitPrice: 0,
			cost: 0,
			category: ProductsAndServicesCategory.SERVICE,
			taxable: true,
			date,
		};
		return [placeholder];
	});
