import { useEffect, useState } from "react";
import type { FieldValues, UseFormReturn } from "react-hook-form";
import { isSameInput } from "./changes";

/** Whether the user would lose changes by leaving. */
export function useHasChanges<Values extends FieldValues>({
	formState,
	control,
	subscribe,
}: UseFormReturn<Values>): boolean {
	const { isDirty } = formState;
	const [isDifferent, setIsDifferent] = useState(false);
	useEffect(() => {
		if (!isDirty) return;
		const changedNames = new Set<string>();
		const compare = (names: string[]) => {
			const { _formValues: currentValues, _defaultValues: defaultValues } = control;
			for (const name of names) {
				if (isSameInput(currentValues[name], defaultValues[name])) changedNames.delete(name);
				else changedNames.add(name);
			}
			setIsDifferent(changedNames.size > 0);
		};
		const compareAll = () => {
			// Fields may have been removed.
			changedNames.clear();
			compare([...new Set([control._formValues, control._defaultValues].flatMap(Object.keys))]);
		};
		compareAll();
		return subscribe({
			formState: { values: true },
			// Compares only the changed field at each keystroke: others may be lists with hundreds of items.
			callback: ({ name }) => {
				const field = name?.split(".")[0];
				if (field) compare([field]);
				else compareAll();
			},
		});
	}, [isDirty, control, subscribe]);
	return isDirty && isDifferent;
}
