import { useState } from "react";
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
}: FormProps<Values, Result>) => {
	// Once shown it stays, whatever is fetched anew: taking it away would take what was typed.
	const [isShown, setIsShown] = useState(!initialLoading);
	if (!isShown && !initialLoading) setIsShown(true);
	return (
		<InputAccessoriesProvider>
			<ErrorMessageProvider>
				{isShown ? <InternalForm {...props} /> : <FormMask />}
			</ErrorMessageProvider>
		</InputAccessoriesProvider>
	);
};
