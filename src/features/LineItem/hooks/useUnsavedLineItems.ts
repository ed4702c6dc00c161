import { useMemo } from "react";
import { useFormContext } from "react-hook-form";
import { navigateBack } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { useLatest } from "@/utils/useLatest";
import type { PickedLineItem, SelectionHandler } from "../components/LineItemSelector";
import type { SetLineItems } from "../params";
import type { UnsavedLineItem } from "../utils/buildUnsavedLineItem";

/** A product that was picked, as a line of a work object that isn't saved yet. */
const toLine = ({ saveToProductsAndServices: _, ...item }: PickedLineItem) => ({
	...item,
	id: randomUUID(),
});
type Added = ReturnType<typeof toLine>;

/**
 * Changes the lines that the form of a new work object holds as `lineItems`. Each change begins with the
 * list as it is by then, not as a screen opened with it.
 */
export function useUnsavedLineItems<Item = UnsavedLineItem>(
	/** Told of several products that were added at once. */
	onAdded?: (added: readonly Added[]) => void,
) {
	const { getValues, setValue } = useFormContext<{ lineItems?: unknown[] }>();
	const latest = useLatest(onAdded);
	return useMemo(() => {
		const setLineItems: SetLineItems<Item> = (change) => {
			const current = (getValues("lineItems") ?? []) as Item[];
			setValue("lineItems", change(current), {
				shouldDirty: true,
				// Only where the form has complained that there is none.
				shouldValidate: current.length === 0,
			});
		};
		/** For the products' list: several are added as they are, a single one goes through the line's form. */
		const handleSelection: SelectionHandler = (selected) => {
			if (!Array.isArray(selected) || selected.length < 2) return undefined;
			const added = selected.map(toLine);
			setLineItems((current) => [...current, ...(added as Item[])]);
			latest.current?.(added);
			navigateBack();
			return Promise.resolve();
		};
		return { setLineItems, handleSelection };
	}, [getValues, setValue]);
}
