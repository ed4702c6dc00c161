import type { FieldValues } from "react-hook-form";

/**
 * What a form's fields began with: what they hold besides is a change. The form's library keeps it to itself, and
 * what it tells of it is a copy from the last time that the form was drawn.
 */
export const beginningsOf = <Values extends object>(control: { _defaultValues: Values }): Values =>
	control._defaultValues;

/** From now on these fields began so. It shows nothing by itself: `fillIn` does. */
export function beginWith(
	control: { _defaultValues: FieldValues },
	values: FieldValues | undefined,
): void {
	Object.assign(control._defaultValues, values);
}

/** What the fields hold at this moment, also before the first of them is drawn. */
export const heldIn = <Values extends object>(control: { _formValues: Values }): Values =>
	control._formValues;
