import { useEffect } from "react";
import { useWatch } from "react-hook-form";
import { countAnsweredRequiredQuestions } from "@/components/CustomForm";
import type { FormValues } from "@/providers/FormSubmissionQueue";

interface ProgressCounterProps {
	requiredKeys: readonly string[];
	onChange: (answeredCount: number) => void;
}

/** A component of its own inside the form, so that typing rerenders only the question itself. */
export function ProgressCounter({ requiredKeys, onChange }: ProgressCounterProps) {
	// The form changes its values in place, so only the computed number tells that they are others.
	const answeredCount = useWatch({
		compute: (values: FormValues) => countAnsweredRequiredQuestions(values, requiredKeys).length,
	});
	useEffect(() => onChange(answeredCount), [answeredCount, onChange]);
	return null;
}
