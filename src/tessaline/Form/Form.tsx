import { useState } from "react";
import type { FieldValues } from "react-hook-form";
import { ErrorMessageProvider, InputAccessoriesProvider } from "../fields";
import { FormMask } from "./FormMask";
import { InternalForm } from "./InternalForm";
import type { FormProps } from "./types";

/**
 * A form for creating or editing: its fields above a save button, and everything from pressing "Save" to the answer.
 * Input stays until it is saved or the user discards it.
 */
export const Form = <Values extends FieldValues, Result = unknown>({
	initialLoading = false,
	...props
}: FormProps<Values, Result>) => {
	// Once shown, the form stays mounted during later refetches, which would otherwise delete the input.
	const [hasLoaded, setHasLoaded] = useState(!initialLoading);
	if (!hasLoaded && !initialLoading) setHasLoaded(true);
	return (
		<InputAccessoriesProvider>
			<ErrorMessageProvider>
				{hasLoaded ? <InternalForm {...props} /> : <FormMask />}
			</ErrorMessageProvider>
		</InputAccessoriesProvider>
	);
};
