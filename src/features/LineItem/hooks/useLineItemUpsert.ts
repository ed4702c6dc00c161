import { useMutation } from "@apollo/client/react";
import { submitChange } from "@/graphql/submit";
import type { LineItemAttributes } from "../utils/acceptedAttributes";
import { type LocalLineItem, lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import { LineItemUpsertEnum, type WorkObjectEnum } from "../utils/vocabulary";
import { type LineItemsResult, useEditLineItemMutationDefinition } from "./lineItemMutations";
import { useCreateLineItems } from "./useCreateLineItems";
import { useLineItemProgressInvoicingScheduleUpdate } from "./useLineItemProgressInvoicingScheduleUpdate";

/** The values of a line item's form. Prices are texts while they are typed. */
type LineItemFormValues = Partial<
	Omit<LineItemAttributes, "quantity" | "unitPrice"> & Pick<LocalLineItem, "quantity" | "unitPrice">
>;

interface LineItemUpsert {
	/** The saved line item, if one is edited. */
	lineItem?: { id: string } | null;
	lineItemUpsertType: LineItemUpsertEnum;
	workObjectId: string;
	workObjectType: WorkObjectEnum;
}

/** Saves the form of a saved work object's line item. Rejects with a `FormSubmitError`. */
export function useLineItemUpsert({
	lineItem,
	lineItemUpsertType,
	workObjectId,
	workObjectType,
}: LineItemUpsert) {
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({ workObjectType });
	const editDefinition = useEditLineItemMutationDefinition(workObjectType);
	const [edit] = useMutation(editDefinition.mutation, { onCompleted: handleOnCompleted });
	const isEdit = lineItemUpsertType === LineItemUpsertEnum.Edit;
	const createLineItems = useCreateLineItems({
		workObjectType,
		workObjectId,
		isForm: true,
		isEdit,
	});

	/** An edit sends only `changedFields`, since other users edit the line item too. */
	const handleSubmit = async (
		values: LineItemFormValues,
		changedFields: readonly string[] = Object.keys(values),
	): Promise<LineItemsResult> => {
		const { image, ...lineItemValues } = values;
		const attributes: LineItemAttributes = {
			...lineItemToLineItemAttribute({ ...lineItemValues, name: values.name || "" }),
			image,
		};
		if (!isEdit) {
			// A picked product is already saved as one.
			const isTypedIn = lineItemUpsertType === LineItemUpsertEnum.Create;
			const saveToProductsAndServices = isTypedIn && Boolean(values.saveToProductsAndServices);
			return createLineItems([{ ...attributes, saveToProductsAndServices }]);
		}
		if (!lineItem) {
			throw new Error("A LineItem is required when upsert-editing an existing LineItem");
		}
		const changes = Object.entries(attributes).filter(([name]) => changedFields.includes(name));
		if (changes.length === 0) return { data: null };
		// Cleared fields are sent as null, since the service doesn't change fields that are left out.
		const sentFields = changes.map(([name, value]) => [name, value ?? null]);
		const variables = editDefinition.variablesFor({
			workObjectId,
			attributes: { ...Object.fromEntries(sentFields), lineItemId: lineItem.id },
		});
		return submitChange(lineItem.id, edit, variables);
	};
	return { handleSubmit };
}
