import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { type DefaultValues, type FieldValues, useForm } from "react-hook-form";

/**
 * The form of a sheet. It lives with the screen, so that closing the sheet loses nothing. While nobody has
 * typed it follows the card: saving a limit that was only remembered would undo somebody else's change.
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
		/** What was typed holds now. */
		settle: () => {
			const values = form.getValues();
			latest.current = values as DefaultValues<Values>;
			reset(values);
		},
	};
}
