import { useFormController } from "../fields";
import type { FormFieldProps } from "./types";

/** Lets any input take part in the form: it gets the field to show and change, and its error. */
export function FormField({ name, defaultValue, validations, children }: FormFieldProps) {
	const { field, error } = useFormController({ name, value: defaultValue, validations });
	return children({ ...field }, error);
}
