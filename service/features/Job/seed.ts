import { sampleCustomFields } from "../../core/customFields";
import { instantInDays } from "../../core/dates";
import { colleagueLogin } from "../../core/people";
import { idOf, type Records } from "../../core/records";
import type { Seed } from "../../core/types";
import { generatedClientName } from "../Client/seed";
import { amountsOf } from "../LineItem/amounts";
import { createSampleLineItems } from "../LineItem/sampleCatalogue";
import { taxRateIdOf } from "./invoicing";
import { endlessJob, jobs, type SampleJob } from "./sampleJobs";

interface Part {
	description: string;
	amount: number;
	ratio: number;
	isDeposit: boolean;
}

/** Creates a job's payment schedule. Each part is billed with an invoice of its own. */
function sowPaymentSchedule(
	db: Records,
	jobNumber: number,
	{ deposit = 0, instalments }: SampleJob,
) {
	// Other jobs are skipped, since calculating the amounts of thousands would take many seconds.
	if (!deposit && !instalments) return;
	const job = db.getOrThrow("Job", idOf("Job", jobNumber));
	const owner = { ...job, taxRateId: taxRateIdOf(job, { db }) };
	const { total: totalAmount } = amountsOf(db, owner);
	const share = (ratio: number, description: string, isDeposit: boolean): Part => ({
		ratio,
		amount: ratio * totalAmount,
		description,
		isDeposit,
	});
	const parts = instalments
		? instalments.map(([description, amount]) => ({
				description,
				amount,
				ratio: amount / totalAmount,
				isDeposit: false,
			}))
		: [
				share(deposit, "Deposit to book the date", true),
				share(1 - deposit, "When the job is done", false),
			];
	const mode = instalments ? "amount" : "percent";
	const schedule = db.create("ProgressInvoicingSchedule", { mode }, jobNumber);
	parts.forEach((part, at) => {
		db.create(
			"ScheduledInvoice",
			{ ...part, progressInvoicingScheduleId: schedule.id },
			`${jobNumber}/${at}`,
		);
	});
	db.update(job, { progressInvoicingScheduleId: schedule.id });
}

/** A job's seed name is its number: 101, 102 and so on, in the order of the sample. */
function sow(db: Records, now: Date, jobNumber: number, job: SampleJob) {
	const { client, days = [], from = 9, to = 10, crew = [] } = job;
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
			billingType: job.weekly ? "VISIT_BASED" : "FIXED_PRICE",
			invoiceSchedule: job.weekly
				? { scheduleSummary: "When a visit is marked complete", billingFrequency: "PER_VISIT" }
				: { scheduleSummary: "When the job is marked closed", billingFrequency: "ON_COMPLETION" },
			recurrenceSchedule: job.weekly ? { friendly: job.weekly, calendarRule: "FREQ=WEEKLY" } : null,
			arrivalWindow: job.arrivalWindow
				? { id: idOf("ArrivalWindow", jobNumber), duration: job.arrivalWindow }
				: null,
			salespersonId: idOf("User", "tom"),
			allowReviewRequest: true,
			isArchived: Boolean(job.isArchived),
			formIds: (job.forms ?? []).map((form) => idOf("Form", form)),
			customFields: sampleCustomFields(`Job ${jobNumber}`, {
				Season: "Summer",
				"Crew hours": to - from,
			}),
			quoteId: job.quote ? idOf("Quote", job.quote) : null,
			requestId: job.request ? idOf("Request", job.request) : null,
			createdAt,
			updatedAt: createdAt,
		},
		jobNumber,
	);
	createSampleLineItems(db, "Job", jobNumber, job.items);
	sowPaymentSchedule(db, jobNumber, job);
	const visit = (name: string, fields: object) =>
		db.create(
			"Visit",
			{
				jobId: idOf("Job", jobNumber),
				instructions: job.instructions ?? null,
				startAt: null,
				endAt: null,
				allDay: false,
				isComplete: false,
				assignedUserIds: crew.map((login) => idOf("User", login)),
				createdById: idOf("User", "tom"),
				...fields,
			},
			name,
		);
	for (const day of days) {
		const isComplete = day < 0 && !job.forgotten;
		const startAt = instantInDays(now, day, from);
		const endAt = instantInDays(now, day, to);
		const completedAt = isComplete ? endAt : null;
		visit(`${jobNumber}/${day}`, { startAt, endAt, isComplete, completedAt, overrideOrder: null });
	}
	if (!days.length && !job.noVisits) visit(`${jobNumber}/unscheduled`, {});
}

/** The number of visits on each day from yesterday to tomorrow, in a large business. */
const DAYS_VISITS = 400;

export const seed: Seed["seed"] = (db, { now, business, large }) => {
	if (business.settings.empty) return;
	jobs.forEach((job, index) => {
		sow(db, now, 101 + index, job);
	});
	if (large) sow(db, now, 5100, endlessJob);
	const crowdedDays = business.isQuiet ? [] : [-1, 0, 1];
	if (large)
		for (let index = jobs.length; index < 4999; index++) {
			const days = [-90, -60, -30, 30].map((day) => day + (index % 29));
			const crowded = crowdedDays[Math.floor((index - jobs.length) / DAYS_VISITS)];
			sow(db, now, 101 + index, {
				client: generatedClientName(40 + (index % 4960)),
				title: "Lawn care",
				items: [["Lawn mowing"]],
				...(crowded === undefined
					? { crew: index % 2 ? ["dana"] : ["ben"], days }
					: { crew: [colleagueLogin(index)], days: [...days, crowded] }),
				from: 8 + (index % 9),
				to: 9 + (index % 9),
			});
		}
};
