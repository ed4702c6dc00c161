import isEqual from "fast-deep-equal";
import { useEffect } from "react";
import { set } from "react-hook-form";
import { useLatest } from "@/utils/useLatest";
import { type FormFieldBinding, isGeneratedName, useSurroundingForm } from "./useFormController";

const isEmptyValue = (value: unknown) => value === undefined || value === null || value === "";
const isTextOrNumber = (value: unknown) => typeof value === "string" || typeof value === "number";

/** A field shows 5 and "5" the same way, and also an empty string, null and undefined. */
const isShownTheSame = (one: unknown, other: unknown) =>
	isEqual(one, other) ||
	(isEmptyValue(one) && isEmptyValue(other)) ||
	(isTextOrNumber(one) && isTextOrNumber(other) && String(one) === String(other));

/**
 * The value that an input shows: the caller's, or else the form's. The caller's value is also written to the form, so
 * that the shown value is saved.
 */
export function useFieldValue<Value>(
	field: Pick<FormFieldBinding, "name" | "value" | "onChange">,
	callerValue: Value | null | undefined,
): Value {
	const form = useSurroundingForm();
	const { name, value: formValue } = field;
	const latestOnChangeRef = useLatest(field.onChange);
	useEffect(() => {
		if (callerValue === null || callerValue === undefined) return;
		if (isShownTheSame(callerValue, formValue)) return;
		// The value wasn't typed here, so it becomes the default. The caller that keeps it decides whether it is a change.
		if (form && isGeneratedName(name)) set(form._defaultValues, name, callerValue);
		latestOnChangeRef.current(callerValue);
	}, [callerValue, formValue, form, name]);

	return callerValue ?? formValue;
}
