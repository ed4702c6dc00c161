import { z } from "zod";
import { type includedFor, requestSaving } from "@/features/Request/forScreens";
import { RequestSource } from "@/graphql/enums";
import { FORM_NAMES } from "../tools/catalogue";
import { createWorkObjectUsingGql } from "./createWorkObjectUsingGql";
import {
	CLIENT_ID_FIELD,
	FORM_INITIALIZE_EVENT,
	type FormDefinition,
	PROPERTY_ID_FIELD,
	type SubmitParameters,
} from "./definition";
import { optional, withoutPermission } from "./fields";
import { clientHandlers, fetchClientsHandler, fetchTeamMembersHandler } from "./lookups";

interface Rights {
	canAssignTeamMembers: boolean;
	/** The parts of the new request that the user may see. */
	included: ReturnType<typeof includedFor>;
}

const buildValidationSchema = ({ canAssignTeamMembers }: Rights) =>
	z
		.strictObject({
			[CLIENT_ID_FIELD]: z.string().describe("The ID of the client for this request"),
			assessmentInstructions: optional(z.string()).describe(
				"Instructions for the assessment. An assessment is a scheduled on-site visit for gathering information, which can be used to create a quote in the future.",
			),
			assessmentScheduleStartDate: optional(z.iso.date()).describe(
				"The start date of the assessment schedule",
			),
			assessmentScheduleStartTime: optional(z.iso.time()).describe(
				"The start time of the assessment schedule",
			),
			assessmentScheduleEndDate: optional(z.iso.date()).describe(
				"The end date of the assessment schedule",
			),
			assessmentScheduleEndTime: optional(z.iso.time()).describe(
				"The end time of the assessment schedule",
			),
			assessmentScheduleNotifyTeam: z
				.boolean()
				.default(false)
				.describe(
					"Whether or not the team members should receive notifications related to the assessment via SMS or email",
				),
			assessmentScheduleTeamMemberIdsToAssign: canAssignTeamMembers
				? optional(z.array(z.string())).describe(
						"IDs of the team members (employees) assigned to the assessment",
					)
				: withoutPermission(
						"Team member assignment is unavailable due to permissions. The assessment will be unassigned.",
					),
			[PROPERTY_ID_FIELD]: optional(z.string()).describe(
				"The ID of the property for this request. Defaults to the last property of the client if not provided.",
			),
			title: optional(z.string()),
		})
		.refine((form) => {
			const { assessmentScheduleStartDate: startDate, assessmentScheduleStartTime: startTime } =
				form;
			const { assessmentScheduleEndDate: endDate, assessmentScheduleEndTime: endTime } = form;
			const isComplete = startDate && startTime && endDate && endTime;
			// A start time without a date is allowed: it doesn't schedule anything.
			return isComplete || !(startDate || endDate || endTime);
		}, "Both a start date/time and an end date/time are required when either a start or end date is provided");

async function createRequestViaGraphql(
	{ userData, apiClient, accountTimezone: timezone, saveOnce }: SubmitParameters,
	rights: Rights,
) {
	const form = buildValidationSchema(rights).parse(userData);
	const point = (date: string | null, time: string | null) =>
		date && time ? { date, time, timezone } : undefined;
	return saveOnce(requestSaving(apiClient, rights.included), {
		clientId: form.clientId,
		propertyId: form.propertyId ?? undefined,
		title: form.title ?? undefined,
		assessment: {
			instructions: form.assessmentInstructions ?? undefined,
			schedule: {
				startAt: point(form.assessmentScheduleStartDate, form.assessmentScheduleStartTime),
				endAt: point(form.assessmentScheduleEndDate, form.assessmentScheduleEndTime),
				notifyTeam: form.assessmentScheduleNotifyTeam,
				teamMemberIdsToAssign: form.assessmentScheduleTeamMemberIdsToAssign ?? undefined,
			},
		},
		source: RequestSource.INTERNAL,
	});
}

export const requestCreateFormDefinition = (rights: Rights): FormDefinition => ({
	name: FORM_NAMES.REQUEST_CREATE,
	validationSchema: buildValidationSchema(rights),
	handlers: new Map([
		[
			FORM_INITIALIZE_EVENT,
			[fetchClientsHandler, ...(rights.canAssignTeamMembers ? [fetchTeamMembersHandler] : [])],
		],
		[CLIENT_ID_FIELD, clientHandlers],
	]),
	onSubmit: (params) =>
		createWorkObjectUsingGql({
			objectType: "Request",
			params,
			executeMutation: (given) => createRequestViaGraphql(given, rights),
			idExtractor: ({ id }) => id,
		}),
});
