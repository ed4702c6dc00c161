import { useEffect } from "react";
import { useFormContext } from "react-hook-form";

/** Reports the first edit of a step's form. */
export function FirstEditReport({ onFirstEdit }: { onFirstEdit: () => void }) {
	const { isDirty } = useFormContext().formState;
	useEffect(() => {
		if (isDirty) onFirstEdit();
	}, [isDirty, onFirstEdit]);
	return null;
}
