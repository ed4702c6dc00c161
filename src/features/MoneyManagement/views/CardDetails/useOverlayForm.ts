import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { type DefaultValues, type FieldValues, useForm } from "react-hook-form";

/**
 * The form of a sheet. The screen keeps it, so that closing the sheet loses nothing. While it is unedited it
 * follows the card: saving an outdated limit would undo another user's change.
 */
export function useOverlayForm<Values extends FieldValues>(held: DefaultValues<Values>) {
	const form = useForm<Values>({ defaultValues: held, shouldFocusError: false });
	const { isDirty } = form.formState;
	const latest = useRef(held);
	const { reset } = form;
	useEffect(() => {
		if (isDirty || isEqual(latest.current, held)) return;
		latest.current = held;
		reset(held);
	});
	return {
		form,
		/** Makes the current values the new defaults. */
		settle: () => {
			const values = form.getValues();
			latest.current = values as DefaultValues<Values>;
			reset(values);
		},
	};
}
