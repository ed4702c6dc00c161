import type { Context, Domain, Row } from "../../core/types";
import { invoiceStatus } from "../Invoice/status";
import { dueItemsOf } from "../Job/dueWork";
import { isListedAs } from "../Job/status";
import { amountsOf, costOf, lineItemsOf, sum } from "../LineItem/amounts";
import { requestStatus } from "../Request/domain";

const hasStatus: Record<string, (status: string, row: Row, context: Context) => boolean> = {
	Request: (status, row, { db, now }) => requestStatus(row, db, now) === status,
	Quote: (status, { quoteStatus }) => quoteStatus === status,
	Job: (status, row, { db, now }) => isListedAs(status, row, db, now),
	Invoice: (status, row, { db, now }) => invoiceStatus(row, db, now) === status,
};
const withStatus = (type: string, status: string, context: Context) =>
	context.db.all(type).filter((row) => hasStatus[type]?.(status, row, context));

/** The records that make a prompt appear. Other prompts appear if a test or a developer sets them. */
const prompts: Record<string, [type: string, status: string]> = {
	suggested_action_changes_requested_quotes: ["Quote", "CHANGES_REQUESTED"],
	suggested_action_approved_quotes: ["Quote", "APPROVED"],
	suggested_action_new_requests: ["Request", "NEW"],
	suggested_action_completed_requests: ["Request", "ASSESSMENT_COMPLETED"],
	suggested_action_required_jobs: ["Job", "action_required"],
	suggested_action_invoicing_required_jobs: ["Job", "requires_invoicing"],
	suggested_action_past_due_invoices: ["Invoice", "PAST_DUE"],
};

function isDue(id: string, context: Context): boolean {
	const said = context.db.get(id);
	if (said) return said.shouldShow;
	const about = prompts[id];
	return Boolean(about && withStatus(...about, context).length);
}

/** For `{ pastDue: "PAST_DUE" }`, returns the number of such records and their total value. */
function metadata(
	type: string,
	statuses: Record<string, string>,
	context: Context,
	worthOf: (row: Row, status: string) => number = () => 0,
) {
	const found = Object.entries(statuses).map(([name, status]) => {
		const rows = withStatus(type, status, context);
		return { name, number: rows.length, worth: sum(rows.map((row) => worthOf(row, status))) };
	});
	return {
		statusCounts: Object.fromEntries(found.map(({ name, number }) => [name, number])),
		statusTotalSum: Object.fromEntries(found.map(({ name, worth }) => [name, worth])),
	};
}

export const query: Domain["query"] = {
	callToActions: ({ ids }, context) => ({
		nodes: ids.map((id: string) => ({
			id,
			timesShown: context.db.get(id)?.timesShown ?? 0,
			shouldShow: isDue(id, context),
		})),
	}),
	requestsMetadata: (_, context) =>
		metadata("Request", { new: "NEW", assessmentCompleted: "ASSESSMENT_COMPLETED" }, context),
	quotesMetadata: (_, context) =>
		metadata(
			"Quote",
			{ approved: "APPROVED", changesRequested: "CHANGES_REQUESTED", converted: "CONVERTED" },
			context,
			(quote) => amountsOf(context.db, quote).total,
		),
	jobsMetadata: (_, context) =>
		metadata(
			"Job",
			{ actionRequired: "action_required", requiresInvoicing: "requires_invoicing" },
			context,
			(job, status) => {
				const isToBill = status === "requires_invoicing";
				return sum(
					(isToBill ? dueItemsOf(job, context) : lineItemsOf(context.db, job)).map(costOf),
				);
			},
		),
	invoicesMetadata: (_, context) =>
		metadata(
			"Invoice",
			{ pastDue: "PAST_DUE", awaitingPayment: "AWAITING_PAYMENT" },
			context,
			(invoice) => amountsOf(context.db, invoice).invoiceBalance,
		),
	briskoPaymentsMobileSignUpProgress: () => ({ undepositedFundsAmount: "12345" }),
	globalMessages: (_, { db }) => ({ nodes: db.all("GlobalMessage") }),
};
