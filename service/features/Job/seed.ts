import { sampleCustomFields } from "../../core/customFields";
import { instantInDays } from "../../core/dates";
import { colleagueLogin } from "../../core/people";
import { idOf, type Records } from "../../core/records";
import type { Seed } from "../../core/types";
import { generatedClientName } from "../Client/seed";
import { amountsOf } from "../LineItem/amounts";
import { createSampleLineItems } from "../LineItem/sampleCatalogue";
import { taxRateIdOf } from "./billingTerms";
import { endlessJob, jobs, type SampleJob } from "./sampleJobs";

interface Instalment {
	description: string;
	amount: number;
	/** Its share of the total, from 0 to 1. */
	ratio: number;
	isDeposit: boolean;
}

/** A sample job is paid either in these amounts, or with a deposit and the rest. */
function instalmentsOf({ deposit = 0, instalments }: SampleJob, total: number): Instalment[] {
	if (instalments)
		return instalments.map(([description, amount]) => ({
			description,
			amount,
			ratio: amount / total,
			isDeposit: false,
		}));
	const restRatio = 1 - deposit;
	return [
		{
			description: "Deposit to book the date",
			amount: deposit * total,
			ratio: deposit,
			isDeposit: true,
		},
		{
			description: "When the job is done",
			amount: restRatio * total,
			ratio: restRatio,
			isDeposit: false,
		},
	];
}

/** Creates a job's payment schedule. Each instalment is billed with an invoice of its own. */
function createPaymentSchedule(db: Records, jobNumber: number, sampleJob: SampleJob) {
	// Other jobs are skipped, since calculating the amounts of thousands would take many seconds.
	if (!sampleJob.deposit && !sampleJob.instalments) return;
	const job = db.getOrThrow("Job", idOf("Job", jobNumber));
	const { total } = amountsOf(db, { ...job, taxRateId: taxRateIdOf(job, { db }) });
	const mode = sampleJob.instalments ? "amount" : "percent";
	const { id: progressInvoicingScheduleId } = db.create(
		"ProgressInvoicingSchedule",
		{ mode },
		jobNumber,
	);
	for (const [index, instalment] of instalmentsOf(sampleJob, total).entries())
		db.create(
			"ScheduledInvoice",
			{ ...instalment, progressInvoicingScheduleId },
			`${jobNumber}/${index}`,
		);
	db.update(job, { progressInvoicingScheduleId });
}

const DEFAULT_START_HOUR = 9;
const DEFAULT_END_HOUR = 10;

/** Creates the visits of a sample job: one on each of its days, or one without a day. */
function createVisits(db: Records, now: Date, jobNumber: number, job: SampleJob) {
	const { days = [], startHour = DEFAULT_START_HOUR, endHour = DEFAULT_END_HOUR, crew = [] } = job;
	const commonFields = {
		jobId: idOf("Job", jobNumber),
		instructions: job.instructions ?? null,
		startAt: null,
		endAt: null,
		allDay: false,
		isComplete: false,
		assignedUserIds: crew.map((login) => idOf("User", login)),
		createdById: idOf("User", "tom"),
	};
	for (const day of days) {
		const isComplete = day < 0 && !job.hasForgottenVisits;
		const startAt = instantInDays(now, day, startHour);
		const endAt = instantInDays(now, day, endHour);
		const completedAt = isComplete ? endAt : null;
		db.create(
			"Visit",
			{ ...commonFields, startAt, endAt, isComplete, completedAt, overrideOrder: null },
			`${jobNumber}/${day}`,
		);
	}
	if (!days.length && !job.hasNoVisits)
		db.create("Visit", commonFields, `${jobNumber}/unscheduled`);
}

/** A job's seed name is its number: 101, 102 and so on, in the order of the sample. */
function createJob(db: Records, now: Date, jobNumber: number, job: SampleJob) {
	const {
		client,
		days = [],
		startHour = DEFAULT_START_HOUR,
		endHour = DEFAULT_END_HOUR,
		recurrence,
	} = job;
	// On one of thirty days, a month or two ago.
	const createdAt = instantInDays(now, -60 + (jobNumber % 30), 10);
	db.create(
		"Job",
		{
			clientId: idOf("Client", client),
			propertyId: idOf("Property", client),
			jobNumber,
			title: job.title,
			instructions: job.instructions ?? null,
			jobType: days.length > 1 ? "RECURRING" : "ONE_OFF",
			billingType: recurrence ? "VISIT_BASED" : "FIXED_PRICE",
			invoiceSchedule: recurrence
				? { scheduleSummary: "When a visit is marked complete", billingFrequency: "PER_VISIT" }
				: { scheduleSummary: "When the job is marked closed", billingFrequency: "ON_COMPLETION" },
			recurrenceSchedule: recurrence ? { friendly: recurrence, calendarRule: "FREQ=WEEKLY" } : null,
			arrivalWindow: job.arrivalWindowMinutes
				? { id: idOf("ArrivalWindow", jobNumber), duration: job.arrivalWindowMinutes }
				: null,
			salespersonId: idOf("User", "tom"),
			allowReviewRequest: true,
			isArchived: Boolean(job.isArchived),
			formIds: (job.forms ?? []).map((form) => idOf("Form", form)),
			customFields: sampleCustomFields(`Job ${jobNumber}`, {
				Season: "Summer",
				"Crew hours": endHour - startHour,
			}),
			quoteId: job.quoteNumber ? idOf("Quote", job.quoteNumber) : null,
			requestId: job.requestTitle ? idOf("Request", job.requestTitle) : null,
			createdAt,
			updatedAt: createdAt,
		},
		jobNumber,
	);
	createSampleLineItems(db, "Job", jobNumber, job.items);
	createPaymentSchedule(db, jobNumber, job);
	createVisits(db, now, jobNumber, job);
}

const FIRST_JOB_NUMBER = 101;
const ENDLESS_JOB_NUMBER = 5100;
/** The number of jobs in a large business, without the endless one. */
const LARGE_JOB_COUNT = 4999;

/** The first clients are the small sample's. All others of a large business have jobs. */
const FIRST_GENERATED_CLIENT = 40;
const GENERATED_CLIENT_COUNT = 4960;

/** The number of visits on each day from yesterday to tomorrow, in a large business. */
const VISITS_PER_DAY = 400;

/** Creates the thousands of similar jobs of a large business. With `isQuiet`, none of their visits is around today. */
function createLargeBusinessJobs(db: Records, now: Date, isQuiet: boolean) {
	const crowdedDays = isQuiet ? [] : [-1, 0, 1];
	for (let index = jobs.length; index < LARGE_JOB_COUNT; index++) {
		// Spread over the month, as is the time of day below.
		const days = [-90, -60, -30, 30].map((day) => day + (index % 29));
		const crowdedDay = crowdedDays[Math.floor((index - jobs.length) / VISITS_PER_DAY)];
		const isCrowded = crowdedDay !== undefined;
		const usualCrew = index % 2 ? ["dana"] : ["ben"];
		createJob(db, now, FIRST_JOB_NUMBER + index, {
			client: generatedClientName(FIRST_GENERATED_CLIENT + (index % GENERATED_CLIENT_COUNT)),
			title: "Lawn care",
			items: [["Lawn mowing"]],
			crew: isCrowded ? [colleagueLogin(index)] : usualCrew,
			days: isCrowded ? [...days, crowdedDay] : days,
			startHour: 8 + (index % 9),
			endHour: 9 + (index % 9),
		});
	}
}

export const seed: Seed["seed"] = (db, { now, business, large }) => {
	if (business.settings.empty) return;
	for (const [index, job] of jobs.entries()) createJob(db, now, FIRST_JOB_NUMBER + index, job);
	if (!large) return;
	createJob(db, now, ENDLESS_JOB_NUMBER, endlessJob);
	createLargeBusinessJobs(db, now, business.isQuiet);
};
