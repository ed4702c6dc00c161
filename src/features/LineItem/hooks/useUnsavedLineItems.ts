import { useMemo } from "react";
import { useFormContext } from "react-hook-form";
import { randomUUID } from "@/platform/uuid";
import { useLatest } from "@/utils/useLatest";
import {
	isMultipleSelection,
	type PickedLineItem,
	type SelectionHandler,
} from "../components/LineItemSelector/pickedLineItem";
import type { SetLineItems } from "../params";
import type { UnsavedLineItem } from "../utils/buildUnsavedLineItem";

/** A picked product as a line item of an unsaved work object. */
const toUnsavedLineItem = ({ saveToProductsAndServices: _, ...item }: PickedLineItem) => ({
	...item,
	id: randomUUID(),
});
type AddedLineItem = ReturnType<typeof toUnsavedLineItem>;

/**
 * Changes the field `lineItems` of a new work object's form. Each change applies to the current list, not
 * to the one with which a screen opened.
 */
export function useUnsavedLineItems<Item = UnsavedLineItem>(
	/** Called when several products were added at once. */
	onAdded?: (addedLineItems: readonly AddedLineItem[]) => void,
) {
	const { getValues, setValue } = useFormContext<{ lineItems?: unknown[] }>();
	const latestOnAddedRef = useLatest(onAdded);
	return useMemo(() => {
		const setLineItems: SetLineItems<Item> = (change) => {
			const current = (getValues("lineItems") ?? []) as Item[];
			setValue("lineItems", change(current), {
				shouldDirty: true,
				// Only if the form may have reported an empty list.
				shouldValidate: current.length === 0,
			});
		};
		/** For the list of products: several are added at once. A single one opens the line item's form. */
		const handleSelection: SelectionHandler = (selected) => {
			if (!isMultipleSelection(selected)) return undefined;
			const addedLineItems = selected.map(toUnsavedLineItem);
			setLineItems((current) => [...current, ...(addedLineItems as Item[])]);
			latestOnAddedRef.current?.(addedLineItems);
			return Promise.resolve();
		};
		return { setLineItems, handleSelection };
	}, [getValues, setValue]);
}
