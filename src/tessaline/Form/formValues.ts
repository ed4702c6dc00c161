import { type FieldValues, set } from "react-hook-form";

/**
 * A form's default values, the baseline for finding changes. React Hook Form's public `defaultValues` are only a copy
 * from the last render.
 */
export const getDefaultValues = <Values extends object>(control: {
	_defaultValues: Values;
}): Values => control._defaultValues;

/** Changes the default values of these fields, but not what they show. `fillIn` does both. */
export function setDefaultValues(
	control: { _defaultValues: FieldValues },
	values: FieldValues = {},
): void {
	for (const name of Object.keys(values)) set(control._defaultValues, name, values[name]);
}

/** The fields' current values, even before the first field has rendered. */
export const getCurrentValues = <Values extends object>(control: { _formValues: Values }): Values =>
	control._formValues;
