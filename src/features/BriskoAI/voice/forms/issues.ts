import type { core } from "zod";

export interface FormError {
	/** The field, such as "lineItems.0.name"; empty for the whole form. */
	field: string;
	message: string;
}

/** Validation errors, kept short for the model. */
export const toFormErrors = (issues: readonly core.$ZodIssue[]): FormError[] =>
	issues.map((issue) => ({ field: issue.path.join("."), message: messageOf(issue) }));

function messageOf(issue: core.$ZodIssue): string {
	if (issue.code !== "invalid_union" || !issue.errors.length) return issue.message;
	// Lists what each of the possible shapes lacks.
	const shapes = issue.errors.map((errors) =>
		toFormErrors(errors)
			.map(({ field, message }) => (field ? `${field}: ${message}` : message))
			.join("; "),
	);
	return `None of the possible shapes fits: ${shapes.join(", or ")}`;
}
