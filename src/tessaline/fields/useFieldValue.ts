import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { set } from "react-hook-form";
import { type FormFieldBinding, isUnnamed, useSurroundingForm } from "./useFormController";

const isNothing = (value: unknown) => value === undefined || value === null || value === "";
const isText = (value: unknown) => typeof value === "string" || typeof value === "number";

/** 5 and "5" show the same in a field, and so do an empty text and nothing at all. */
const showsTheSame = (one: unknown, other: unknown) =>
	isEqual(one, other) ||
	(isNothing(one) && isNothing(other)) ||
	(isText(one) && isText(other) && String(one) === String(other));

/**
 * What an input shows: the value its caller gives, else the form's. A given value is also written into
 * the form, so that what is shown is what is saved.
 */
export function useFieldValue<Value>(
	field: Pick<FormFieldBinding, "name" | "value" | "onChange">,
	given: Value | null | undefined,
): Value {
	const form = useSurroundingForm();
	const { name, value: held } = field;
	const change = useRef(field.onChange);
	useEffect(() => {
		change.current = field.onChange;
	});
	useEffect(() => {
		if (given === null || given === undefined) return;
		if (showsTheSame(given, held)) return;
		// Nobody has typed it here, and whether it is a change is told where it is kept.
		if (form && isUnnamed(name)) set(form._defaultValues, name, given);
		change.current(given);
	}, [given, held, form, name]);

	return given ?? held;
}
