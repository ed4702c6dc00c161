import { randomUUID } from "node:crypto";
import { idOf, type Records } from "../../core/records";
import type { Domain, Fields, Row } from "../../core/types";
import { answerSections, isUnanswered } from "./answers";

/** The addresses of signatures are signed URLs, which differ in every response. */
function withFreshSignatureUrls(value: unknown): unknown {
	if (Array.isArray(value)) return value.map(withFreshSignatureUrls);
	if (!value || typeof value !== "object") return value;
	const entries = Object.entries(value).map(([name, content]) => {
		if (name !== "signature" || !content) return [name, withFreshSignatureUrls(content)];
		const url = `${content.file.url}?signed=${randomUUID()}`;
		return [name, { ...content, file: { ...content.file, url } }];
	});
	return Object.fromEntries(entries);
}

const toResponse = (submission: Row) => ({
	...submission,
	form: withFreshSignatureUrls(submission.form),
});

const findSubmission = (visitId: string, formId: string, db: Records) =>
	db.where("Submission", "visitId", visitId).find((submission) => submission.formId === formId);

export const query: Domain["query"] = {
	visitFormSubmission({ formId, visitId }, { db }) {
		const submission = findSubmission(visitId, formId, db);
		if (submission) return toResponse(submission);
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
		const submissionBefore = findSubmission(visitId, formId, db);
		const sectionsBefore = submissionBefore?.form.sections ?? form.sections;
		const sections = answerSections(sectionsBefore, items, context);
		const questions: Fields[] = sections.flatMap((section) => section.items);
		const unansweredQuestions = questions.filter(
			(question) => question.isRequired && isUnanswered(question),
		);
		const savedFields = {
			visitId,
			formId,
			form: { ...form, __typename: "SubmittedForm", sections },
			unansweredRequiredFieldsCount: unansweredQuestions.length,
			lastUpdatedById: me.id,
			updatedAt: now.toISOString(),
		};
		if (submissionBefore)
			return { submission: toResponse(db.update(submissionBefore, savedFields)) };
		const submission = db.create("Submission", {
			...savedFields,
			clientId: db.get(visit.jobId)?.clientId,
			createdAt: savedFields.updatedAt,
		});
		return { submission: toResponse(submission) };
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
