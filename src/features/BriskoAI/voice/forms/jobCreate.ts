import { parseISO } from "date-fns";
import { z } from "zod";
import { DurationPeriod, doVisitsRepeat, RecurrenceOptions } from "@/components/RecurringScheduler";
import {
	countNewJob,
	createSubmitData,
	DEFAULT_FORM_STATE,
	jobSaving,
} from "@/features/Job/forScreens";
import { BillingFrequencyEnum, BillingStrategy } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import { fromAccountClock } from "../tools/accountClock";
import { FORM_NAMES } from "../tools/catalogue";
import { createWorkObjectUsingGql } from "./createWorkObjectUsingGql";
import {
	CLIENT_ID_FIELD,
	FORM_INITIALIZE_EVENT,
	type FormDefinition,
	PROPERTY_ID_FIELD,
	type SubmitParameters,
} from "./definition";
import {
	buildLineItem,
	customFieldsField,
	formCustomFieldToGraphql,
	LINE_ITEMS_FIELD,
	optional,
	productsAndServicesCategory,
	TAXABLE,
	withoutPermission,
} from "./fields";
import {
	checkForDuplicateProductOrServiceHandler,
	fetchClientsHandler,
	fetchCustomFieldsForJobsHandler,
	fetchProductsAndServicesHandler,
	fetchPropertiesForClientHandler,
	fetchTeamMembersHandler,
} from "./lookups";

interface Rights {
	canUseCustomFields: boolean;
	canReadClients: boolean;
	canSaveToProductsAndServices: boolean;
	canViewPricing: boolean;
}

const JobTypeTypeEnum = { ONE_OFF: "ONE_OFF", RECURRING: "RECURRING" } as const;
const { Stored: _, ...frequencies } = RecurrenceOptions;

const scheduling = z
	.strictObject({
		assignedTo: z
			.array(z.string())
			.default([])
			.describe("The IDs of the team members (employees) assigned to the job"),
		startDate: optional(z.iso.date()).describe(
			"The start date of the job (example: 2025-01-01). To schedule the job later, leave the value for startDate blank.",
		),
		startTime: optional(z.iso.time()).describe(
			"The time of day the job starts (example: 11:00). To indicate an all day job, leave the value for startTime field blank.",
		),
		endTime: optional(z.iso.time()).describe(
			"The time of day the job ends (example: 12:00). To indicate an all day job, leave the value for endTime field blank.",
		),
		recurrence: optional(
			z.strictObject({
				frequency: z.enum(frequencies).describe("The frequency of the job's recurrence"),
				durationUnit: z
					.enum(DurationPeriod)
					.describe(
						"The unit of time the job recurs for. Use durationValue to specify the number of units.",
					),
				durationValue: z
					.int()
					.positive()
					.describe("The number of units of durationUnits the job recurs for"),
			}),
		).describe(
			"Example: a job that recurs every week for six months has { frequency: 'Weekly', durationUnit: 'MONTHS', durationValue: 6 }",
		),
	})
	.refine(({ startTime, endTime }) => startTime || !endTime, {
		message: "A job that ends at a time also starts at one",
		path: ["startTime"],
	})
	.refine(({ startDate, startTime, recurrence }) => startDate || !(startTime || recurrence), {
		message:
			"Without a start date, the time and the recurrence would be lost. Ask when the job starts, or clear them",
		path: ["startDate"],
	});

const invoicing = z.strictObject({
	invoicingSchedule: z
		.enum(BillingFrequencyEnum)
		.describe(
			"When to invoice the client. RECURRING jobs can be any type. ONE-OFF jobs can only be: NEVER (don't remind me) or ON_COMPLETION",
		),
	invoicingType: z
		.enum(BillingStrategy)
		.default(BillingStrategy.FIXED_PRICE)
		.describe(
			"How to calculate invoice amounts. ONE-OFF jobs can only be FIXED_PRICE, so just use the default value.",
		),
});

const buildJobLineItem = (rights: Rights) =>
	buildLineItem(rights).extend({ category: productsAndServicesCategory });

const billedOnce: BillingFrequencyEnum[] = [
	BillingFrequencyEnum.NEVER,
	BillingFrequencyEnum.ON_COMPLETION,
];

const buildValidationSchema = (rights: Rights) =>
	z
		.strictObject({
			jobType: z.enum(JobTypeTypeEnum),
			[CLIENT_ID_FIELD]: z.string().describe("The ID of the client for this job"),
			[PROPERTY_ID_FIELD]: z.string().describe("The ID of the property for this job"),
			scheduling,
			invoicing,
			title: optional(z.string()),
			instructions: optional(z.string()),
			[LINE_ITEMS_FIELD]: rights.canViewPricing
				? optional(z.array(buildJobLineItem(rights)))
				: withoutPermission("The user does not have permission to set line items"),
			salespersonId: optional(z.string()).describe(
				"The ID of the team member (employee) who sold this job",
			),
			customFields: customFieldsField(rights.canUseCustomFields),
		})
		.refine(
			(job) =>
				job.jobType !== JobTypeTypeEnum.ONE_OFF ||
				billedOnce.includes(job.invoicing.invoicingSchedule),
			{
				message: "ONE-OFF jobs can only be invoiced NEVER or ON_COMPLETION",
				path: ["invoicing", "invoicingSchedule"],
			},
		)
		.refine(
			(job) =>
				job.jobType !== JobTypeTypeEnum.ONE_OFF ||
				job.invoicing.invoicingType === BillingStrategy.FIXED_PRICE,
			{
				message: "ONE-OFF jobs can only use FIXED_PRICE invoicing type",
				path: ["invoicing", "invoicingType"],
			},
		)
		// `jobType` isn't sent: "every Monday" without a recurrence would silently take place only once.
		.refine(
			({ jobType, scheduling: { startDate, recurrence } }) =>
				!startDate ||
				(jobType === JobTypeTypeEnum.RECURRING) === doVisitsRepeat(recurrence?.frequency),
			{
				message: "A RECURRING job with a start date needs a recurrence, and a ONE-OFF job has none",
				path: ["scheduling", "recurrence"],
			},
		);
type JobForm = z.infer<ReturnType<typeof buildValidationSchema>>;

/** The same values as in the form for a new job. */
function transformVoiceStateToMutationPayload(
	{ scheduling: { startDate, startTime, endTime, recurrence, assignedTo }, ...job }: JobForm,
	timeZone: string,
) {
	// The hours apply to all visits, so the day used here must not have a clock change.
	const at = (time: string | null) =>
		startDate && time ? new Date(fromAccountClock(timeZone, `2026-01-15T${time}`)) : undefined;
	return {
		...DEFAULT_FORM_STATE,
		assignedTeam: assignedTo.map((id) => ({ id, name: id })),
		createdPropertyId: job.propertyId,
		instructions: job.instructions ?? undefined,
		invoicingOneOff: job.invoicing,
		invoicingRecurring: job.invoicing,
		jobTitle: job.title ?? undefined,
		jobType: job.jobType,
		lineItems: (job.lineItems ?? []).map(({ taxable, ...item }) => ({
			...item,
			taxable: taxable ?? TAXABLE,
			id: randomUUID(),
		})),
		salespersonId: job.salespersonId ?? undefined,
		scheduleLater: !startDate,
		startDates: startDate ? [parseISO(startDate)] : [],
		time: { startTime: at(startTime), endTime: at(endTime) },
		...(recurrence && {
			recurrenceOption: recurrence.frequency,
			durationUnit: recurrence.durationUnit,
			durationValue: recurrence.durationValue,
		}),
	};
}

async function createJobViaGraphql(
	{ userData, apiClient, accountTimeFormatter, accountTimezone, saveOnce }: SubmitParameters,
	rights: Rights,
) {
	const form = buildValidationSchema(rights).parse(userData);
	const values = transformVoiceStateToMutationPayload(form, accountTimezone);
	const input = createSubmitData(values, accountTimeFormatter);
	const job = await saveOnce(jobSaving(apiClient, rights.canViewPricing), {
		...input,
		lineItems: input.lineItems?.map((item, at) => ({
			...item,
			saveToProductsAndServices: form.lineItems?.[at]?.saveToProductsAndServices ?? false,
		})),
		customFields: form.customFields?.map(formCustomFieldToGraphql),
	});
	countNewJob(apiClient.cache);
	return job;
}

export const jobCreateFormDefinition = (rights: Rights): FormDefinition => ({
	name: FORM_NAMES.JOB_CREATE,
	validationSchema: buildValidationSchema(rights),
	initialValues: { scheduling: {}, invoicing: {} },
	handlers: new Map([
		[
			FORM_INITIALIZE_EVENT,
			[
				fetchTeamMembersHandler,
				fetchClientsHandler,
				...(rights.canUseCustomFields ? [fetchCustomFieldsForJobsHandler] : []),
				...(rights.canViewPricing ? [fetchProductsAndServicesHandler] : []),
			],
		],
		[CLIENT_ID_FIELD, rights.canReadClients ? [fetchPropertiesForClientHandler] : []],
		[LINE_ITEMS_FIELD, rights.canViewPricing ? [checkForDuplicateProductOrServiceHandler] : []],
	]),
	onSubmit: (params) =>
		createWorkObjectUsingGql({
			objectType: "Job",
			params,
			executeMutation: (given) => createJobViaGraphql(given, rights),
			idExtractor: ({ id }) => id,
		}),
});
