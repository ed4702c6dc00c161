/*
 * Connects the form's field array with the catalogue and hands out its rows and a way to add one.
 * Rows are only ever appended here, so an index stays valid while names and prices are updated.
 */
import { useEffect, useRef, useState } from "react";
import { type UseFormReturn, useFieldArray } from "react-hook-form";
import type { CatalogueProduct } from "../useProductOrService";
import type { AmountFormValues } from "../wizard";
import { createCustomRow, createMissingRows, findRowUpdates } from "./amountForm";

/** The form's rows: the catalogue's services, and those that the seller adds for this sale. */
export function useServiceRows(
	{ control, getValues, setValue }: UseFormReturn<AmountFormValues>,
	products: readonly CatalogueProduct[],
) {
	// The generated key gets another name than the default `id`, which would hide the rows' own
	// ids.
	const { fields, append } = useFieldArray({
		control,
		name: "productsAndServices",
		keyName: "key",
	});
	// Services that load late are added below, and update the existing rows.
	useEffect(() => {
		const rows = getValues("productsAndServices");
		for (const { index, name, defaultUnitCost, listPrice } of findRowUpdates(rows, products)) {
			setValue(`productsAndServices.${index}.name`, name);
			setValue(`productsAndServices.${index}.defaultUnitCost`, defaultUnitCost);
			setValue(`productsAndServices.${index}.listPrice`, listPrice);
		}
		const missingRows = createMissingRows(rows, products);
		if (missingRows.length > 0) append(missingRows, { shouldFocus: false });
	}, [products, getValues, setValue, append]);

	// Counts on from restored rows: with "custom 1" and "custom 2" in the form, the next one is
	// "custom 3". Starting at zero would give two rows the same id.
	const customRowCountRef = useRef(fields.filter(({ customItem }) => customItem).length);
	const [newestId, setNewestId] = useState<string>();
	const addService = () => {
		customRowCountRef.current += 1;
		const customRow = createCustomRow(customRowCountRef.current);
		setNewestId(customRow.id);
		append(customRow, { shouldFocus: false });
	};
	return { fields, newestId, addService };
}
