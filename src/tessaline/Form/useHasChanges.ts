import isEqual from "fast-deep-equal";
import { useEffect, useState } from "react";
import type { FieldValues, UseFormReturn } from "react-hook-form";

const NOTHING = [undefined, null, "", false, {}, []];

/** Without what reads as nothing: an emptied field is as it was before anyone typed into it. */
function withoutNothing(value: unknown): unknown {
	if (Array.isArray(value)) return value.map(withoutNothing);
	if (value === null || typeof value !== "object" || value instanceof Date) return value;
	const held = Object.entries(value).map(([key, part]) => [key, withoutNothing(part)]);
	return Object.fromEntries(
		held.filter(([, part]) => !NOTHING.some((nothing) => isEqual(part, nothing))),
	);
}

/** Whether the user would lose something by leaving. */
export function useHasChanges<Values extends FieldValues>({
	formState,
	control,
	subscribe,
}: UseFormReturn<Values>): boolean {
	const { isDirty } = formState;
	const [isDifferent, setIsDifferent] = useState(false);
	useEffect(() => {
		if (!isDirty) return;
		const compare = () =>
			setIsDifferent(
				!isEqual(withoutNothing(control._formValues), withoutNothing(control._defaultValues)),
			);
		compare();
		return subscribe({ formState: { values: true }, callback: compare });
	}, [isDirty, control, subscribe]);
	return isDirty && isDifferent;
}
