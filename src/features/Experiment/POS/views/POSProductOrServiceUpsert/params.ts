import type { EditableLineItem, LineItemUpsertEnum } from "@/features/LineItem";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		PosProductOrServiceUpsert: {
			/** The name of a new one. */
			searchTerm?: string;
			lineItemUpsertType: LineItemUpsertEnum;
			/** The product or service to edit, as a line item. */
			lineItem?: EditableLineItem;
		};
	}
}
