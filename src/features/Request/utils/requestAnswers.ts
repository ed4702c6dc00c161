import { type CustomFormFields, getAnswers } from "@/components/CustomForm";
import {
	buildSubmissionItems,
	type FormValues,
	type SubmissionItem,
} from "@/providers/FormSubmissionQueue";

/**
 * The answers to the form's current questions. An open form keeps what was answered before its template changed, and
 * the service refuses answers to questions that were removed.
 */
export function buildAnswers(
	values: FormValues,
	form: CustomFormFields | null | undefined,
): SubmissionItem[] {
	const currentAnswers = getAnswers(form);
	// Questions that the app never shows keep their answers.
	const answers = Object.entries(values).filter(([name]) => name in currentAnswers);
	return buildSubmissionItems(Object.fromEntries(answers));
}
