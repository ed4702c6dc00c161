import type { Context, Domain, Row } from "../../core/types";
import { invoiceStatus } from "../Invoice/status";
import { jobStatus } from "../Job/status";
import { amountsOf, costOf, lineItemsOf, sum } from "../LineItem/money";
import { requestStatus } from "../Request/domain";

const statusOf: Record<string, (row: Row, context: Context) => string> = {
	Request: (row, { db, now }) => requestStatus(row, db, now),
	Quote: ({ quoteStatus }) => quoteStatus,
	Job: (row, { db, now }) => jobStatus(row, db, now),
	Invoice: (row, { db, now }) => invoiceStatus(row, db, now),
};
const withStatus = (type: string, status: string, context: Context) =>
	context.db.all(type).filter((row) => statusOf[type]?.(row, context) === status);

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
	worthOf: (row: Row) => number = () => 0,
) {
	const found = Object.entries(statuses).map(
		([name, status]) => [name, withStatus(type, status, context)] as const,
	);
	return {
		statusCounts: Object.fromEntries(found.map(([name, rows]) => [name, rows.length])),
		statusTotalSum: Object.fromEntries(found.map(([name, rows]) => [name, sum(rows.map(worthOf))])),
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
			(job) => sum(lineItemsOf(context.db, job).map(costOf)),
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
