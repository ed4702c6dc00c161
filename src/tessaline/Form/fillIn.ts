import {
	type FieldValues,
	get,
	type Path,
	type PathValue,
	set,
	type UseFormReturn,
} from "react-hook-form";
import { readsTheSame } from "./changes";

/**
 * New default values, by the fields' names, which show unless somebody has changed the field. The library's `resetField` does
 * nothing for a field that isn't drawn yet.
 */
export function fillIn<Values extends FieldValues>(
	{ control, setValue, clearErrors }: UseFormReturn<Values>,
	values: Partial<Values>,
): void {
	for (const name of Object.keys(values) as Path<Values>[]) {
		const held = get(control._formValues, name);
		const isChanged = !readsTheSame(held, get(control._defaultValues, name));
		set(control._defaultValues, name, values[name]);
		setValue(name, (isChanged ? held : values[name]) as PathValue<Values, Path<Values>>);
		// What was missing has just been filled in.
		if (!isChanged && get(control._formState.errors, name)) clearErrors(name);
		// A value that stays is no news to the library, though it may be what the form begins with by now.
		control._subjects.state.next({ name, values: control._formValues as Values });
	}
}
