import { useEffect } from "react";
import type { FieldValues, UseFormReturn } from "react-hook-form";

/** Stores the form's values whenever the user changes them. Values set by the screen create no draft. */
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
