import isEqual from "fast-deep-equal";
import {
	type FieldValues,
	get,
	type Path,
	type PathValue,
	set,
	type UseFormReturn,
} from "react-hook-form";
import type { MergeList } from "../context";
import { readsTheSame } from "./changes";

/**
 * Sets new default values. Fields that the user has changed keep their value. React Hook Form's `resetField` ignores
 * fields that haven't rendered yet.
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
		// The field's error was that it was empty.
		if (!isChanged && get(control._formState.errors, name)) clearErrors(name);
		// Notifies subscribers explicitly: an unchanged value triggers no update, although its default has changed.
		control._subjects.state.next({ name, values: control._formValues as Values });
	}
}

/**
 * Sets a newer list as the default. Of a list that the user has changed, only the untouched entries follow. With
 * `former`, entries that another field has proposed since then stay, such as those of the selected client.
 */
export function fillInList<Values extends FieldValues>(
	form: UseFormReturn<Values>,
	name: string,
	newest: unknown,
	merge: MergeList,
	former?: unknown,
): void {
	const { _formValues: values, _defaultValues: beginnings } = form.control;
	const [held, before] = [get(values, name), get(beginnings, name)];
	const next = former ? merge(before, former, newest) : newest;
	const merged = merge(held, before, next) as PathValue<Values, Path<Values>>;
	fillIn(form, { [name]: next } as Partial<Values>);
	if (!isEqual(merged, get(values, name))) form.setValue(name as Path<Values>, merged);
}

/**
 * Sets values that depend on another field, such as the tax of the selected client. A field that the user has changed
 * still counts as changed if its value happens to be the suggested one, so the next suggestion doesn't replace it.
 */
export function suggest<Values extends FieldValues>(
	form: UseFormReturn<Values>,
	values: Partial<Values>,
): void {
	const news = Object.entries(values).filter(
		([name, value]) => !readsTheSame(get(form.control._formValues, name), value),
	);
	fillIn(form, Object.fromEntries(news) as Partial<Values>);
}
