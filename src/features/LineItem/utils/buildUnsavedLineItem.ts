import { ProductsAndServicesCategory } from "@/graphql/enums";
import {
	type EditableLineItem,
	readAmount,
	type SubmittedLineItem,
} from "../components/LineItemUpsert/lineItemValues";

/** A line item of a work object that isn't saved yet. */
export interface UnsavedLineItem
	extends Omit<EditableLineItem, "date" | "quantity" | "unitPrice" | "cost"> {
	quantity: number;
	unitPrice: number;
	/** Exactly the quantity times the price. It is rounded only for display and in sums. */
	cost: number;
}

/** Converts the values of a line item's form for the work object's form. */
export function buildUnsavedLineItem(values: SubmittedLineItem, id = ""): UnsavedLineItem {
	const quantity = readAmount(values.quantity) ?? 1;
	return {
		id,
		name: values.name,
		description: values.description ?? "",
		quantity,
		unitPrice: values.unitPrice,
		cost: quantity * values.unitPrice,
		unitCost: values.unitCost,
		category: values.category ?? ProductsAndServicesCategory.SERVICE,
		taxable: values.taxable ?? true,
		image: values.image,
		optional: values.optional,
		recommended: values.recommended,
		textOnly: values.textOnly,
		quoteLineItemId: values.quoteLineItemId,
	};
}
