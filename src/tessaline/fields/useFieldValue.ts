import isEqual from "fast-deep-equal";
import { useEffect } from "react";
import { set } from "react-hook-form";
import { useLatest } from "@/utils/useLatest";
import { type FormFieldBinding, isUnnamed, useSurroundingForm } from "./useFormController";

const isNothing = (value: unknown) => value === undefined || value === null || value === "";
const isText = (value: unknown) => typeof value === "string" || typeof value === "number";

/** A field shows 5 and "5" the same way, and also an empty string, null and undefined. */
const showsTheSame = (one: unknown, other: unknown) =>
	isEqual(one, other) ||
	(isNothing(one) && isNothing(other)) ||
	(isText(one) && isText(other) && String(one) === String(other));

/**
 * The value that an input shows: the caller's, or else the form's. The caller's value is also written to the form, so
 * that the shown value is saved.
 */
export function useFieldValue<Value>(
	field: Pick<FormFieldBinding, "name" | "value" | "onChange">,
	given: Value | null | undefined,
): Value {
	const form = useSurroundingForm();
	const { name, value: held } = field;
	const latestOnChange = useLatest(field.onChange);
	useEffect(() => {
		if (given === null || given === undefined) return;
		if (showsTheSame(given, held)) return;
		// The value wasn't typed here, so it becomes the default. The caller that keeps it decides whether it is a change.
		if (form && isUnnamed(name)) set(form._defaultValues, name, given);
		latestOnChange.current(given);
	}, [given, held, form, name]);

	return given ?? held;
}
