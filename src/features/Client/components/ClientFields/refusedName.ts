import { useContext, useEffect } from "react";
import { type FieldValues, type Path, useFormContext } from "react-hook-form";
import { type FormHandle, FormSubmissionContext, type FormSubmitError } from "@/tessaline";

const FIELD = "firstName";
const REFUSED = "refused";

/** Marks the first name if the service requires one: the form's banner says why, but not where. */
export function markRefusedName<Values extends FieldValues>(
	form: FormHandle<Values> | null,
	error: FormSubmitError,
): never {
	const reasons = "userErrors" in error ? Object.entries(error.userErrors) : [];
	const [, message] = reasons.find(([path]) => path.split(".").at(-1) === FIELD) ?? [];
	if (message) form?.setError(FIELD as Path<Values>, { type: REFUSED, message });
	throw error;
}

/** For the name fields: once one of them is filled in, the refusal and its banner are cleared. */
export function useRefusedName(): (text: string | undefined) => void {
	const { clearErrors, getFieldState, formState } = useFormContext();
	const engine = useContext(FormSubmissionContext);
	const isRefused = getFieldState(FIELD, formState).error?.type === REFUSED;
	useEffect(() => (isRefused ? () => engine?.clearFailure() : undefined), [isRefused, engine]);
	return (text) => {
		if (isRefused && text?.trim()) clearErrors(FIELD);
	};
}
