import isEqual from "fast-deep-equal";
import { useEffect, useState } from "react";
import type { FieldValues, UseFormReturn } from "react-hook-form";

const NOTHING = [undefined, null, "", false, {}, []];
const isNothing = (value: unknown) => NOTHING.some((nothing) => isEqual(value, nothing));

/** Without what reads as nothing: an emptied field is as it was before anyone typed into it. */
function withoutNothing(value: unknown): unknown {
	if (Array.isArray(value)) return value.map(withoutNothing);
	if (value === null || typeof value !== "object" || value instanceof Date) return value;
	const held = Object.entries(value).map(([key, part]) => [key, withoutNothing(part)]);
	return Object.fromEntries(held.filter(([, part]) => !isNothing(part)));
}

const readsTheSame = (one: unknown, other: unknown) => {
	const [held, before] = [withoutNothing(one), withoutNothing(other)];
	return isEqual(held, before) || (isNothing(held) && isNothing(before));
};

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
		const different = new Set<string>();
		const compare = (names: string[]) => {
			const { _formValues: held, _defaultValues: before } = control;
			for (const name of names) {
				if (readsTheSame(held[name], before[name])) different.delete(name);
				else different.add(name);
			}
			setIsDifferent(different.size > 0);
		};
		const compareAll = () => {
			// Some fields may be gone.
			different.clear();
			compare([...new Set([control._formValues, control._defaultValues].flatMap(Object.keys))]);
		};
		compareAll();
		return subscribe({
			formState: { values: true },
			// A key in one field leaves the others alone, of which a list may hold hundreds of lines.
			callback: ({ name }) => {
				const field = name?.split(".")[0];
				if (field) compare([field]);
				else compareAll();
			},
		});
	}, [isDirty, control, subscribe]);
	return isDirty && isDifferent;
}
