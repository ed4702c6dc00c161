import { LineItemListOperations, type LocalLineItem } from "@/features/LineItem";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import { sumAmounts } from "@/utils/workObjectAmounts";

interface NewLineItem extends Omit<LocalLineItem, "id" | "cost"> {
	unitCost?: number | null;
	quoteLineItemId?: string;
}

const isTyped = (value: unknown) => value !== undefined && value !== null && value !== "";

/** Changes the line items of an unsaved job. Each function returns a new list. */
export const JobLineItemListOperations = {
	...LineItemListOperations,
	build: (item: NewLineItem, id?: string) => {
		const quantity = isTyped(item.quantity) ? Number(item.quantity) : 1;
		const unitPrice = Number(item.unitPrice) || 0;
		return {
			id: id || randomUUID(),
			name: item.name,
			description: item.description,
			quantity,
			unitPrice,
			cost: sumAmounts([quantity * unitPrice]),
			category: item.category ?? ProductsAndServicesCategory.SERVICE,
			taxable: item.taxable,
			unitCost: item.unitCost,
			image: item.image,
			quoteLineItemId: item.quoteLineItemId,
		};
	},
};
