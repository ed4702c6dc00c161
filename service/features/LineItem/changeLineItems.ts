import type { Context, Fields, RootResolver, Row } from "../../core/types";
import { unsignQuote } from "../Quote/unsignQuote";
import { keepItemsOfFinishedVisits } from "../Visit/visitLineItems";
import { addToCatalogue, checkName, toStoredFields } from "./lineItemInput";

type OwnerType = "Job" | "Quote" | "Invoice" | "Request";

interface LineItemMutations {
	create: RootResolver;
	edit: RootResolver;
	remove: RootResolver;
}

/** The three mutations for the line items of a request, quote, job or invoice. */
export function lineItemMutationsOf(ownerType: OwnerType): LineItemMutations {
	const ownerName = ownerType.toLowerCase();
	const ownerIdField = `${ownerName}Id`;
	const lineItemType = `${ownerType}LineItem`;

	/** A mutation that changes the line items of one owner. For some types the arguments are in an `input`. */
	const mutationWith =
		(change: (owner: Row, input: Fields, context: Context) => Fields): RootResolver =>
		({ input, ...args }, context) => {
			const owner = context.db.getOrThrow(ownerType, args[ownerIdField]);
			if (ownerType === "Job") keepItemsOfFinishedVisits(owner, context.db);
			const response = change(owner, input ?? args, context);
			if (ownerType === "Quote") unsignQuote(owner, context.db);
			return { ...response, [ownerName]: owner };
		};

	return {
		create: mutationWith((owner, { lineItems }, context) => {
			lineItems.forEach(checkName);
			const createdLineItems = lineItems.map((lineItem: Fields) => {
				addToCatalogue(lineItem, context);
				return context.db.create(lineItemType, {
					category: "SERVICE",
					taxable: false,
					...toStoredFields(lineItem, context),
					[ownerIdField]: owner.id,
				});
			});
			return { createdLineItems };
		}),
		edit: mutationWith((_owner, { lineItems }, context) => {
			lineItems.forEach(checkName);
			const modifiedLineItems = lineItems.map(({ lineItemId, ...changes }: Fields) => {
				const lineItem = context.db.getOrThrow(lineItemType, lineItemId);
				return context.db.update(lineItem, toStoredFields(changes, context));
			});
			return { modifiedLineItems };
		}),
		remove: mutationWith((_owner, { lineItemIds }, { db }) => {
			for (const id of lineItemIds) db.remove(db.getOrThrow(lineItemType, id));
			return {};
		}),
	};
}
