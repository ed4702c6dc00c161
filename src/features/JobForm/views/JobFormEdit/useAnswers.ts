import isEqual from "fast-deep-equal";
import { type RefObject, useEffect, useMemo, useRef } from "react";
import { applyChanges, getAnswers, isSameAnswer } from "@/components/CustomForm";
import type {
	FormValues,
	QueuedSubmission,
	SavedSubmission,
} from "@/providers/FormSubmissionQueue";
import { type FormHandle, getCurrentValues, getDefaultValues } from "@/tessaline";

/** Returns the same object as long as its content is equal. */
function useStableValue<Value>(value: Value): Value {
	const stableValueRef = useRef(value);
	if (!isEqual(stableValueRef.current, value)) stableValueRef.current = value;
	return stableValueRef.current;
}

/** The form's answers at the service, replaced by those that are still queued on this phone. */
export function useAnswers(
	form: SavedSubmission["form"],
	queuedSaves: readonly QueuedSubmission[],
): FormValues {
	const savedAnswers = useMemo(() => getAnswers(form), [form]);
	const queuedAnswers: FormValues = Object.assign(
		{},
		...queuedSaves.map(({ request }) => request.variables.values),
	);
	return useStableValue(applyChanges(savedAnswers, queuedAnswers));
}

/**
 * Shows newer answers in the open form. Ticks and answers that aren't changed here follow the service, and saved ones no
 * longer count as changes. Any other answer that is being changed keeps its baseline: by that, the save detects a
 * colleague's change.
 */
export function useFillInNewAnswers(
	formRef: RefObject<FormHandle<FormValues> | null>,
	answers: FormValues,
): void {
	// biome-ignore lint/correctness/useExhaustiveDependencies: the ref stays the same
	useEffect(() => {
		if (!formRef.current) return;
		const { control, fillIn } = formRef.current;
		const initialAnswers = getDefaultValues(control);
		const currentAnswers = getCurrentValues(control);
		const canFillIn = (name: string, answer: unknown) =>
			Array.isArray(answer) ||
			isSameAnswer(name, currentAnswers[name], initialAnswers[name]) ||
			isSameAnswer(name, currentAnswers[name], answer);
		const newAnswers = Object.entries(answers).filter(
			([name, answer]) => !isEqual(answer, initialAnswers[name]) && canFillIn(name, answer),
		);
		if (newAnswers.length > 0) fillIn(Object.fromEntries(newAnswers));
	}, [answers]);
}
