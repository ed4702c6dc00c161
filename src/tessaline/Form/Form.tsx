import type { FieldValues } from "react-hook-form";
import { ErrorMessageProvider, InputAccessoriesProvider } from "../fields";
import { FormMask } from "./FormMask";
import { InternalForm } from "./InternalForm";
import type { FormProps } from "./types";

/**
 * A create or edit form: its fields over a save button, with everything between a press on "Save" and
 * the answer. What was typed stays until it is saved or knowingly given up.
 */
export const Form = <Values extends FieldValues, Result = unknown>({
	initialLoading = false,
	...props
}: FormProps<Values, Result>) => (
	<InputAccessoriesProvider>
		<ErrorMessageProvider>
			{initialLoading ? <FormMask /> : <InternalForm {...props} />}
		</ErrorMessageProvider>
	</InputAccessoriesProvider>
);
