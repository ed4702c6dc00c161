import { useFormController } from "../fields";
import type { FormFieldProps } from "./types";

/** Connects any input to the form. Passes the field's value, its handlers and its error. */
export function FormField({ name, defaultValue, validations, children }: FormFieldProps) {
	const { field, error } = useFormController({ name, value: defaultValue, validations });
	return children({ ...field }, error);
}
