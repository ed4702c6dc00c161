import { useMutation } from "@apollo/client/react";
import { submitChange } from "@/graphql/submit";
import type { LineItemAttributes } from "../utils/acceptedAttributes";
import { type LocalLineItem, lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import { LineItemUpsertEnum, type WorkObjectEnum } from "../utils/vocabulary";
import { type LineItemsResult, useEditLineItemMutationDefinition } from "./lineItemMutations";
import { useAddLines } from "./useAddLines";
import { useLineItemProgressInvoicingScheduleUpdate } from "./useLineItemProgressInvoicingScheduleUpdate";

/** The values of a line's form: prices are texts while they are typed. */
type LineItemFormValues = Partial<
	Omit<LineItemAttributes, "quantity" | "unitPrice"> & Pick<LocalLineItem, "quantity" | "unitPrice">
>;

interface LineItemUpsert {
	/** The stored line, when one is edited. */
	lineItem?: { id: string } | null;
	lineItemUpsertType: LineItemUpsertEnum;
	workObjectId: string;
	workObjectType: WorkObjectEnum;
}

/** Saves the form of a line that belongs to a stored work object; rejects with a `FormSubmitError`. */
export function useLineItemUpsert({
	lineItem,
	lineItemUpsertType,
	workObjectId,
	workObjectType,
}: LineItemUpsert) {
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({ workObjectType });
	const edition = useEditLineItemMutationDefinition(workObjectType);
	const [edit] = useMutation(edition.mutation, { onCompleted: handleOnCompleted });
	const isEdit = lineItemUpsertType === LineItemUpsertEnum.Edit;
	const addLines = useAddLines({ workObjectType, workObjectId, isForm: true, isEdit });

	/** An edit sends only the fields in `changed`, since others edit the line too. */
	const handleSubmit = async (
		values: LineItemFormValues,
		changed: readonly string[] = Object.keys(values),
	): Promise<LineItemsResult> => {
		const { image, ...line } = values;
		const attributes: LineItemAttributes = {
			...lineItemToLineItemAttribute({ ...line, name: values.name || "" }),
			image,
		};
		if (!isEdit) {
			// A picked product is already saved as one.
			const isTypedIn = lineItemUpsertType === LineItemUpsertEnum.Create;
			const saveToProductsAndServices = isTypedIn && Boolean(values.saveToProductsAndServices);
			return addLines([{ ...attributes, saveToProductsAndServices }]);
		}
		if (!lineItem)
			throw new Error("A LineItem is required when upsert-editing an existing LineItem");
		const changes = Object.entries(attributes).filter(([name]) => changed.includes(name));
		if (!changes.length) return { data: null };
		// Cleared fields are sent as null: absent ones would stay as they are.
		const cleared = changes.map(([name, value]) => [name, value ?? null]);
		const variables = edition.variablesFor({
			workObjectId,
			attributes: { ...Object.fromEntries(cleared), lineItemId: lineItem.id },
		});
		return submitChange(lineItem.id, edit, variables);
	};
	return { handleSubmit };
}
