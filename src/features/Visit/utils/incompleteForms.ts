import type { Visit } from "../hooks";

type FormSubmission = NonNullable<Visit["jobFormSubmissions"]>["nodes"][number];

export interface IncompleteForm {
	formId: string;
	name: string;
	requiredFieldsCount: number;
	/** None while nobody has begun to fill it in. */
	submission?: FormSubmission;
}

/**
 * The forms that a visit still waits for, those that were begun first. It goes by the visit's own answers:
 * all visits of a job share the form itself.
 */
export function getIncompleteForms({
	jobForms,
	jobFormSubmissions,
}: Pick<Visit, "jobForms" | "jobFormSubmissions">): IncompleteForm[] {
	const forms = jobForms?.nodes ?? [];
	const submissions = jobFormSubmissions?.nodes ?? [];
	const begun = submissions
		.filter(({ unansweredRequiredFieldsCount }) => unansweredRequiredFieldsCount > 0)
		.map((submission) => ({
			formId: submission.formId,
			name: submission.form.name,
			requiredFieldsCount:
				forms.find(({ id }) => id === submission.formId)?.requiredFieldsCount ?? 0,
			submission,
		}));
	const blank = forms
		.filter(({ id }) => !submissions.some(({ formId }) => formId === id))
		.map(({ id, name, requiredFieldsCount }) => ({ formId: id, name, requiredFieldsCount }));
	return [...begun, ...blank];
}
