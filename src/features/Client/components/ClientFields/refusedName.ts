import { useContext, useEffect } from "react";
import { type FieldValues, type Path, useFormContext } from "react-hook-form";
import { type FormHandle, FormSubmissionContext, type FormSubmitError } from "@/tessaline";

const FIRST_NAME_FIELD = "firstName";
const REFUSAL_ERROR_TYPE = "refused";

/** Marks the first name if the service requires one: the form's banner says why, but not where. */
export function markRefusedName<Values extends FieldValues>(
	form: FormHandle<Values> | null,
	error: FormSubmitError,
): never {
	const messagesByPath = "userErrors" in error ? error.userErrors : {};
	const refusedPath = Object.keys(messagesByPath).find(
		(path) => path.split(".").at(-1) === FIRST_NAME_FIELD,
	);
	const message = refusedPath && messagesByPath[refusedPath];
	if (message)
		form?.setError(FIRST_NAME_FIELD as Path<Values>, { type: REFUSAL_ERROR_TYPE, message });
	throw error;
}

/** For the name fields: once one of them is filled in, the refusal and its banner are cleared. */
export function useClearNameRefusal(): (text: string | undefined) => void {
	const { clearErrors, getFieldState, formState } = useFormContext();
	const submission = useContext(FormSubmissionContext);
	const isRefused = getFieldState(FIRST_NAME_FIELD, formState).error?.type === REFUSAL_ERROR_TYPE;
	useEffect(() => {
		if (!isRefused) return;
		return () => submission?.clearFailure();
	}, [isRefused, submission]);
	return (text) => {
		if (isRefused && text?.trim()) clearErrors(FIRST_NAME_FIELD);
	};
}
