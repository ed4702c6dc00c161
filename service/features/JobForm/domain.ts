import { randomUUID } from "node:crypto";
import { idOf, type Records } from "../../core/records";
import type { Domain, Fields, Row } from "../../core/types";
import { answerSections, isUnanswered } from "./answers";

/** The addresses of signatures are signed URLs, which differ in every response. */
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

const submissionOf = (visitId: string, formId: string, db: Records) =>
	db.where("Submission", "visitId", visitId).find((one) => one.formId === formId);

export const query: Domain["query"] = {
	visitFormSubmission({ formId, visitId }, { db }) {
		const submission = submissionOf(visitId, formId, db);
		if (submission) return shown(submission);
		const form = db.getOrThrow("Form", formId);
		db.getOrThrow("Visit", visitId);
		return {
			id: idOf("Submission", `${visitId} ${formId}`),
			formId,
			form: { ...form, __typename: "SubmittedForm" },
			unansweredRequiredFieldsCount: form.requiredFieldsCount,
			createdAt: null,
			updatedAt: form.updatedAt,
		};
	},
};

export const mutation: Domain["mutation"] = {
	visitFormSubmissionSave({ visitId, formId, items }, context) {
		const { db, me, now } = context;
		const form = db.getOrThrow("Form", formId);
		const visit = db.getOrThrow("Visit", visitId);
		const before = submissionOf(visitId, formId, db);
		const sections = answerSections(before?.form.sections ?? form.sections, items, context);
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
			: db.create("Submission", {
					...fields,
					clientId: db.get(visit.jobId)?.clientId,
					createdAt: now.toISOString(),
				});
		return { submission: shown(submission) };
	},
};

export const fields: Domain["fields"] = {
	// The id of the submission's PDF, which only exists once it has been saved.
	Submission: { formAttachmentId: ({ id, createdAt }) => (createdAt ? id : null) },
	JobFormsSettings: {
		forms: (_settings, _args, { db }) => db.all("Form"),
		defaultForms: (_settings, _args, { db }) => db.all("Form").filter((form) => form.isDefault),
	},
};
