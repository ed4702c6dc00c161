import { answersOf, type CustomFormFields } from "@/components/CustomForm";
import {
	buildSubmissionItems,
	type FormValues,
	type SubmissionItem,
} from "@/providers/FormSubmissionQueue";

/**
 * The answers to the questions that the form has now. A form on the screen keeps what was answered before
 * its template changed, and the service refuses answers to questions that are gone.
 */
export function buildAnswers(
	values: FormValues,
	form: CustomFormFields | null | undefined,
): SubmissionItem[] {
	const asked = answersOf(form);
	return buildSubmissionItems(
		Object.fromEntries(
			// Questions that the phone never shows keep their answers.
			Object.entries(values).filter(([name]) => name in asked),
		),
	);
}
