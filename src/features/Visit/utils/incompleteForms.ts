import type { Visit } from "../hooks";

type FormSubmission = NonNullable<Visit["jobFormSubmissions"]>["nodes"][number];

export interface IncompleteForm {
	formId: string;
	name: string;
	requiredFieldsCount: number;
	/** Undefined if the form hasn't been started. */
	submission?: FormSubmission;
}

/**
 * The visit's incomplete forms, started ones first. Goes by the answers of this visit, since all visits of a job share
 * the form itself.
 */
export function getIncompleteForms({
	jobForms,
	jobFormSubmissions,
}: Pick<Visit, "jobForms" | "jobFormSubmissions">): IncompleteForm[] {
	const forms = jobForms?.nodes ?? [];
	const submissions = jobFormSubmissions?.nodes ?? [];
	const startedForms = submissions
		.filter(({ unansweredRequiredFieldsCount }) => unansweredRequiredFieldsCount > 0)
		.map((submission) => ({
			formId: submission.formId,
			name: submission.form.name,
			requiredFieldsCount:
				forms.find(({ id }) => id === submission.formId)?.requiredFieldsCount ?? 0,
			submission,
		}));
	const emptyForms = forms
		.filter(({ id }) => !submissions.some(({ formId }) => formId === id))
		.map(({ id, name, requiredFieldsCount }) => ({ formId: id, name, requiredFieldsCount }));
	return [...startedForms, ...emptyForms];
}
