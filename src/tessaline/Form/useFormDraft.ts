import { useEffect } from "react";
import type { FieldValues, UseFormReturn } from "react-hook-form";

/** Hands the values on as the user changes them. What a screen fills in by itself is no draft. */
export function useFormDraft<Values extends FieldValues>(
	{ subscribe }: UseFormReturn<Values>,
	setLocalCache: ((values: Values) => void) | undefined,
): void {
	useEffect(() => {
		if (!setLocalCache) return;
		let isEdited = false;
		return subscribe({
			formState: { values: true, isDirty: true },
			callback: ({ values, isDirty }) => {
				isEdited ||= Boolean(isDirty);
				if (isEdited) setLocalCache(values);
			},
		});
	}, [subscribe, setLocalCache]);
}
