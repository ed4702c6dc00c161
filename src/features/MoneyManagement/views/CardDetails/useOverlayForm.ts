import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { type DefaultValues, type FieldValues, useForm } from "react-hook-form";

/**
 * The form of a sheet. The screen keeps it, so that closing the sheet loses nothing. While it is unedited it
 * follows the card: saving an outdated limit would undo another user's change.
 */
export function useOverlayForm<Values extends FieldValues>(cardValues: DefaultValues<Values>) {
	const form = useForm<Values>({ defaultValues: cardValues, shouldFocusError: false });
	const { isDirty } = form.formState;
	const defaultValuesRef = useRef(cardValues);
	const { reset } = form;
	useEffect(() => {
		if (isDirty || isEqual(defaultValuesRef.current, cardValues)) return;
		defaultValuesRef.current = cardValues;
		reset(cardValues);
	});
	return {
		form,
		/** Makes the current values the new defaults. */
		setCurrentAsDefaults: () => {
			const values = form.getValues();
			defaultValuesRef.current = values as DefaultValues<Values>;
			reset(values);
		},
	};
}
