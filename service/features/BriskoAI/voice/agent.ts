import { setTimeout as wait } from "node:timers/promises";
import { UserError } from "../../../core/errors";
import { checkRight } from "../../../core/rights";
import type { Context, Fields, Row } from "../../../core/types";
import { clientNameOf } from "../../Client/domain";
import { invoiceCreateFromJob } from "../../Job/createInvoice";
import { mutation as ofJobs } from "../../JobCreate/domain";
import { isSelected, lineItemsOf } from "../../LineItem/amounts";
import { markAsSent } from "../../Sending/domain";
import { answerTo } from "../answers";
import { planVisit } from "./planVisit";

const PAUSE = 300;
/** How long a task with several steps takes, in milliseconds. */
const WORK = 1500;

interface Work {
	/** The mutation that does the same. Without the right to it, the task is refused. */
	mutation?: string;
	steps?: string[];
	finish(): Fields;
}

interface Asked {
	task: string;
	/** The user has confirmed this task. */
	isConfirmed?: boolean;
	/** Ids of the records on the screen, such as `jobEncodedId`. */
	screen?: Fields;
}

const result = (response: string, references: Fields[] = []) => ({
	__typename: "AiAssistantResult",
	response,
	references,
	metadata: { intent: null },
});

/** Tasks that can't be undone, or that send something, need a confirmation. */
const CHANGES =
	/^[^?]*\b(archive|delete|remove|send|e-?mail|text|pay|charge|refund|transfer)\b[^?]*$/i;

/** Makes a job from the quote on the screen. Its visit is the user's. */
function makeJob({ task, screen }: Asked, context: Context): Fields {
	const { db, me } = context;
	const quote = db.getOrThrow("Quote", screen?.quoteEncodedId);
	const made = db.where("Job", "quoteId", quote.id).at(-1);
	if (made && quote.quoteStatus === "CONVERTED")
		return result(`Quote #${quote.quoteNumber} has become job #${made.jobNumber} already.`);
	const input = {
		propertyId: quote.propertyId,
		quoteId: quote.id,
		title: quote.title,
		salespersonId: quote.salespersonId,
		timeframe: {},
		scheduling: { createVisits: true, assignedTo: [me.id] },
		invoicing: { invoicingType: "FIXED_PRICE", invoicingSchedule: "ON_COMPLETION" },
		lineItems: lineItemsOf(db, quote)
			.filter(isSelected)
			.map(({ id, name, description, category, quantity, taxable }) => ({
				...{ name, description, category, quantity, taxable },
				quoteLineItemId: id,
			})),
	};
	const { job } = (ofJobs?.jobCreate?.({ input }, context) ?? {}) as { job: Row };
	const [visit] = db.where("Visit", "jobId", job.id);
	const when = visit && planVisit(visit, task, context);
	return result(`Quote #${quote.quoteNumber} is job #${job.jobNumber} now${when && `, ${when}`}.`, [
		{ encodedId: job.id, type: "Job" },
	]);
}

/** Moves the visit on the screen, or the next one of the job on it or made from it. */
function moveVisit({ task, screen }: Asked, context: Context): Fields {
	const { db } = context;
	const made = db.where("Job", "quoteId", screen?.quoteEncodedId ?? "").at(-1);
	const jobId = screen?.jobEncodedId ?? made?.id;
	const open = db.where("Visit", "jobId", jobId).filter(({ isComplete }) => !isComplete);
	const [next] = open.sort((one, other) => (one.startAt ?? "").localeCompare(other.startAt ?? ""));
	const visit = db.get(screen?.visitEncodedId) ?? next;
	const when = visit && planVisit(visit, task, context);
	return when
		? result(`The visit is ${when}.`, [{ encodedId: visit.id, type: "Visit" }])
		: result("Which visit do you mean, and when should it be?");
}

/** The first pattern that matches the task decides. All other tasks are treated as questions. */
const works: [words: RegExp, work: (asked: Asked, context: Context) => Work | undefined][] = [
	[/silence/i, () => undefined],
	[
		/error/i,
		() => ({ finish: () => ({ __typename: "AiAssistantError", message: "I can't reach it." }) }),
	],
	[
		/\b(job\b.*\bquote|quote\b.*\bjob)\b/i,
		(asked, context) => ({
			mutation: "jobCreate",
			steps: ["Reading the quote", "Making the job"],
			finish: () => makeJob(asked, context),
		}),
	],
	[
		/\b(move|reschedule|postpone)\b/i,
		(asked, context) => ({
			mutation: "visitEditSchedule",
			finish: () => moveVisit(asked, context),
		}),
	],
	[
		/invoice.* job/i,
		({ screen }, context) => ({
			mutation: "invoiceCreateFromJob",
			steps: ["Finding your last job", "Adding up its work", "Writing the invoice"],
			finish() {
				const { db } = context;
				const invoiced = new Set(db.all("Invoice").flatMap(({ jobIds = [] }) => jobIds));
				const hasLines = (job: Row) => lineItemsOf(db, job).length > 0;
				const [last] = db
					.all("Job")
					.filter((job) => !invoiced.has(job.id) && hasLines(job))
					.sort((one, other) => other.createdAt.localeCompare(one.createdAt));
				const jobId = screen?.jobEncodedId ?? last?.id;
				const { invoice } = invoiceCreateFromJob({ jobId }, context);
				const client = clientNameOf(db.getOrThrow("Client", invoice.clientId));
				return result(`Invoice #${invoice.invoiceNumber} for ${client} is ready.`, [
					{ encodedId: invoice.id, type: "Invoice" },
				]);
			},
		}),
	],
	[
		/(archive|delete).* client/i,
		({ task, screen }, { db }) => ({
			mutation: "clientEdit",
			finish() {
				const clients = /all clients/i.test(task)
					? db.all("Client")
					: [db.getOrThrow("Client", screen?.clientEncodedId)];
				for (const client of clients) db.update(client, { isArchived: true });
				return result(`Archived: ${clients.map((client) => clientNameOf(client)).join(", ")}.`);
			},
		}),
	],
	[
		/(delete|remove) this job/i,
		({ screen }, { db }) => ({
			mutation: "jobDelete",
			finish() {
				const job = db.getOrThrow("Job", screen?.jobEncodedId);
				db.remove(job);
				return result(`Deleted job #${job.jobNumber}.`);
			},
		}),
	],
	[
		/send this invoice/i,
		({ screen }, context) => ({
			mutation: "invoiceEdit",
			finish() {
				const invoice = context.db.getOrThrow("Invoice", screen?.invoiceEncodedId);
				markAsSent("INVOICE_SENT", invoice.id, context);
				return result(`Sent invoice #${invoice.invoiceNumber}.`);
			},
		}),
	],
	[CHANGES, ({ task }) => ({ finish: () => result(`Done: ${task}`) })],
];

/**
 * Works on a task and publishes its progress. A fault for `agent plan` or `agent result` drops or delays that
 * message.
 */
export function runAgentTask({ input, sessionId, interactionKey }: Fields, context: Context): void {
	const { business } = context;
	const asked: Asked = JSON.parse(input.task);
	if (!asked.task) throw new UserError("task", "There is nothing to do");
	const tell = async (name: string, update: Fields) => {
		const fault = business.takeFault(`agent ${name}`);
		if (fault?.kind === "delay") await wait(fault.ms ?? 1000, undefined, { ref: false });
		else if (fault) return;
		business.publish("aiAssistant", { sessionId, interactionKey, update });
	};
	const known = works.find(([words]) => words.test(asked.task));
	const answer = () => result(answerTo(asked.task, context)?.response ?? "I don't know.");
	const question = () => result(`Do you really want this? ${asked.task} Confirm it first.`);
	const wantsYes = !asked.isConfirmed && CHANGES.test(asked.task);
	const found: Work | undefined = known ? known[1](asked, context) : { finish: answer };
	if (!found) return;
	const { mutation, steps, finish }: Work = wantsYes
		? { mutation: found.mutation, finish: question }
		: found;
	const run = async () => {
		await wait(PAUSE, undefined, { ref: false });
		if (mutation) checkRight(mutation, {}, context);
		if (steps) await tell("plan", { __typename: "AiAssistantPlan", steps });
		await wait(steps ? WORK : PAUSE, undefined, { ref: false });
		await tell("result", finish());
	};
	run().catch((error) =>
		tell("result", { __typename: "AiAssistantError", message: (error as Error).message }),
	);
}
