import { randomUUID } from "node:crypto";
import type { Domain, Fields, Row } from "../../core/types";
import { isUnanswered, withAnswers } from "./answers";

/** Addresses of signatures are signed, and new in every answer. */
const withFreshSignatures = (value: unknown): unknown => {
	if (Array.isArray(value)) return value.map(withFreshSignatures);
	if (!value || typeof value !== "object") return value;
	const entries = Object.entries(value).map(([name, part]) => {
		if (name !== "signature" || !part) return [name, withFreshSignatures(part)];
		const url = `${part.file.url}?signed=${randomUUID()}`;
		return [name, { ...part, file: { ...part.file, url } }];
	});
	return Object.fromEntries(entries);
};

const shown = (submission: Row) => ({
	...submission,
	form: withFreshSignatures(submission.form),
});

export const query: Domain["query"] = {
	visitFormSubmission({ formId, visitId }, { db }) {
		const submission = db
			.where("VisitFormSubmission", "visitId", visitId)
			.find((one) => one.formId === formId);
		return submission && shown(submission);
	},
};

export const mutation: Domain["mutation"] = {
	visitFormSubmissionSave({ visitId, formId, items }, context) {
		const { db, me, now } = context;
		const form = db.need("Form", formId);
		db.need("Visit", visitId);
		const before = db
			.where("VisitFormSubmission", "visitId", visitId)
			.find((one) => one.formId === formId);
		const sections = withAnswers(before?.form.sections ?? form.sections, items, context);
		const questions: Fields[] = sections.flatMap((section) => section.items);
		const fields = {
			visitId,
			formId,
			form: { ...form, __typename: "SubmittedForm", sections },
			unansweredRequiredFieldsCount: questions.filter((one) => one.isRequired && isUnanswered(one))
				.length,
			lastUpdatedById: me.id,
			updatedAt: now.toISOString(),
		};
		const submission = before
			? db.update(before, fields)
			: db.create("VisitFormSubmission", { ...fields, createdAt: now.toISOString() });
		return { submission: shown(submission) };
	},
};

export const fields: Domain["fields"] = {
	JobFormsSettings: {
		forms: (_settings, _args, { db }) => db.all("Form"),
		defaultForms: (_settings, _args, { db }) => db.all("Form").filter((form) => form.isDefault),
	},
};
