import { useMemo } from "react";
import { useFormContext } from "react-hook-form";
import { randomUUID } from "@/platform/uuid";
import { useLatest } from "@/utils/useLatest";
import type { PickedLineItem, SelectionHandler } from "../components/LineItemSelector";
import type { SetLineItems } from "../params";
import type { UnsavedLineItem } from "../utils/buildUnsavedLineItem";

/** A picked product as a line of an unsaved work object. */
const toLine = ({ saveToProductsAndServices: _, ...item }: PickedLineItem) => ({
	...item,
	id: randomUUID(),
});
type Added = ReturnType<typeof toLine>;

/**
 * Changes the lines that a new work object's form holds as `lineItems`. Each change applies to the current list, not
 * to the one with which a screen opened.
 */
export function useUnsavedLineItems<Item = UnsavedLineItem>(
	/** Called when several products were added at once. */
	onAdded?: (added: readonly Added[]) => void,
) {
	const { getValues, setValue } = useFormContext<{ lineItems?: unknown[] }>();
	const latest = useLatest(onAdded);
	return useMemo(() => {
		const setLineItems: SetLineItems<Item> = (change) => {
			const current = (getValues("lineItems") ?? []) as Item[];
			setValue("lineItems", change(current), {
				shouldDirty: true,
				// Only if the form may have reported an empty list.
				shouldValidate: current.length === 0,
			});
		};
		/** For the product list: several are added as they are, a single one opens the line's form. */
		const handleSelection: SelectionHandler = (selected) => {
			if (!Array.isArray(selected) || selected.length < 2) return undefined;
			const added = selected.map(toLine);
			setLineItems((current) => [...current, ...(added as Item[])]);
			latest.current?.(added);
			return Promise.resolve();
		};
		return { setLineItems, handleSelection };
	}, [getValues, setValue]);
}
