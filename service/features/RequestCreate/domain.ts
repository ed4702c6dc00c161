import type { AssessmentCreateInput, RequestSubmissionInput } from "../../core/arguments.generated";
import { UserError } from "../../core/errors";
import { idOf, type Records } from "../../core/records";
import type { Context, Domain, Fields, Row } from "../../core/types";
import { answerSections } from "../JobForm/answers";
import { mutation as lineItemMutations } from "../LineItem/domain";
import { scheduleOf } from "../VisitSchedule/schedule";

/** The form for new requests. */
const currentForm = (db: Records): Row | undefined => db.all("RequestForm")[0];

const questionsOf = (sections: Fields[]): Fields[] =>
	sections.flatMap(({ items = [], itemGroups = [] }) => [
		...items,
		...itemGroups.flatMap((group: Fields) => group.items ?? []),
	]);

/** Returns the form with its answers. Fails if the form has changed since the user opened it. */
function answerForm({ formId, items }: RequestSubmissionInput, context: Context): Fields | null {
	const form = currentForm(context.db);
	if (!form && !formId) return null;
	const questionKeys = questionsOf(form?.sections ?? []).map(({ key }) => key);
	const hasUnknownQuestion = items.some(({ key }) => !questionKeys.includes(key));
	if (!form || formId !== form.id || hasUnknownQuestion)
		throw new UserError(["input", "customFormInput"], "The form has changed");
	const { id: submissionId } = context.db.create("RequestSubmission", {});
	return {
		id: submissionId,
		formId,
		source: "INTERNAL",
		form: {
			...form,
			__typename: "SubmittedForm",
			id: `${submissionId}form`,
			sections: answerSections(form.sections, items, context),
		},
	};
}

function createAssessment(
	request: Row,
	{ instructions, schedule }: AssessmentCreateInput,
	{ db, me }: Context,
) {
	return db.create("Assessment", {
		requestId: request.id,
		instructions: instructions || null,
		...scheduleOf(schedule ?? {}),
		isComplete: false,
		assignedUserIds: schedule?.teamMemberIdsToAssign ?? [],
		createdById: me.id,
	});
}

const updateRequest = (request: Row, changes: Fields, { db, now }: Context) =>
	db.update(request, { ...changes, updatedAt: now.toISOString() });

export const query: Domain["query"] = {
	requestSettings: (_, { db }) => ({
		id: idOf("RequestSettings", "greenfield"),
		forms: db.all("RequestForm"),
	}),
};

export const fields: Domain["fields"] = {
	Assessment: {
		jobForms: ({ requestId }, _, { db }) => (db.get(requestId)?.formIds ?? []).map(db.get),
	},
};

export const mutation: Domain["mutation"] = {
	requestCreate: ({ input }, context) => {
		const { db, now } = context;
		const { clientId, propertyId, title, customFormInput, formIds, assessment } = input;
		db.getOrThrow("Client", clientId);
		if (propertyId && db.getOrThrow("Property", propertyId).clientId !== clientId)
			throw new UserError(["input", "propertyId"], "The property belongs to another client");
		// Checks the schedule first, so that either everything is created or nothing.
		if (assessment) scheduleOf(assessment.schedule ?? {});
		const createdAt = now.toISOString();
		const request = db.create("Request", {
			clientId,
			propertyId: propertyId ?? null,
			title: title || null,
			isArchived: false,
			requestDetails: customFormInput && answerForm(customFormInput, context),
			formIds: formIds ?? [],
			createdAt,
			updatedAt: createdAt,
		});
		lineItemMutations?.requestCreateLineItems?.(
			{ requestId: request.id, lineItems: input.lineItems ?? [] },
			context,
		);
		if (assessment) createAssessment(request, assessment, context);
		return { request };
	},
	requestEditTitle: ({ requestId, title }, context) => ({
		request: updateRequest(
			context.db.getOrThrow("Request", requestId),
			{ title: title || null },
			context,
		),
	}),
	requestEditSubmission: ({ requestId, input }, context) => {
		const request = context.db.getOrThrow("Request", requestId);
		const { requestDetails } = request;
		if (!requestDetails || input.formId !== requestDetails.formId)
			throw new UserError(["input", "formId"], "The request has another form");
		const { form } = requestDetails;
		const sections = answerSections(form.sections, input.items, context);
		const newDetails = { ...requestDetails, form: { ...form, sections } };
		return { request: updateRequest(request, { requestDetails: newDetails }, context) };
	},
	requestEditJobForms: ({ requestId, input: { formIds } }, context) => ({
		request: updateRequest(context.db.getOrThrow("Request", requestId), { formIds }, context),
	}),
	jobEditJobForms: ({ jobId, input: { formIds } }, { db }) => ({
		job: db.update(db.getOrThrow("Job", jobId), { formIds }),
	}),
	assessmentCreate: ({ requestId, input }, context) => {
		const request = context.db.getOrThrow("Request", requestId);
		if (context.db.where("Assessment", "requestId", requestId).length)
			throw new UserError(["requestId"], "This request has an assessment already");
		createAssessment(request, input, context);
		return { request };
	},
	assessmentEdit: ({ assessmentId, instructions, startAt, endAt, assignedUsers }, { db }) => {
		const assessment = db.getOrThrow("Assessment", assessmentId);
		db.update(assessment, {
			instructions,
			...(startAt !== undefined && scheduleOf({ startAt, endAt })),
			assignedUserIds: assignedUsers,
		});
		return { request: db.get(assessment.requestId) };
	},
	assessmentDelete: ({ assessmentId }, { db }) => {
		const assessment = db.getOrThrow("Assessment", assessmentId);
		const request = db.get(assessment.requestId);
		return { deletedAssessment: db.remove(assessment), request };
	},
};
