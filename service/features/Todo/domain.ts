import type { Context, Domain, Row } from "../../core/types";
import { invoiceStatus } from "../Invoice/status";
import { dueItemsOf } from "../Job/dueWork";
import { isListedAs } from "../Job/status";
import { amountsOf, costOf, lineItemsOf, sum } from "../LineItem/amounts";
import { requestStatus } from "../Request/domain";

type WorkType = "Request" | "Quote" | "Job" | "Invoice";

function hasStatus(record: Row, status: string, { db, now }: Context): boolean {
	switch (record.__typename as WorkType) {
		case "Request":
			return requestStatus(record, db, now) === status;
		case "Quote":
			return record.quoteStatus === status;
		case "Job":
			return isListedAs(status, record, db, now);
		case "Invoice":
			return invoiceStatus(record, db, now) === status;
	}
}

const findWithStatus = (type: WorkType, status: string, context: Context): Row[] =>
	context.db.all(type).filter((record) => hasStatus(record, status, context));

/** The records that make a prompt appear. Other prompts appear if a test or a developer sets them. */
const recordsOfPrompts: Record<string, { type: WorkType; status: string }> = {
	suggested_action_changes_requested_quotes: { type: "Quote", status: "CHANGES_REQUESTED" },
	suggested_action_approved_quotes: { type: "Quote", status: "APPROVED" },
	suggested_action_new_requests: { type: "Request", status: "NEW" },
	suggested_action_completed_requests: { type: "Request", status: "ASSESSMENT_COMPLETED" },
	suggested_action_required_jobs: { type: "Job", status: "action_required" },
	suggested_action_invoicing_required_jobs: { type: "Job", status: "requires_invoicing" },
	suggested_action_past_due_invoices: { type: "Invoice", status: "PAST_DUE" },
};

function shouldShowPrompt(id: string, context: Context): boolean {
	const storedPrompt = context.db.get(id);
	if (storedPrompt) return storedPrompt.shouldShow;
	const records = recordsOfPrompts[id];
	return Boolean(records && findWithStatus(records.type, records.status, context).length);
}

/** The number of records with each status, and what they are worth together. */
function metadataOf(worthsByStatus: Record<string, number[]>) {
	const statusCounts: Record<string, number> = {};
	const statusTotalSum: Record<string, number> = {};
	for (const [status, worths] of Object.entries(worthsByStatus)) {
		statusCounts[status] = worths.length;
		statusTotalSum[status] = sum(worths);
	}
	return { statusCounts, statusTotalSum };
}

export const query: Domain["query"] = {
	callToActions: ({ ids }, context) => ({
		nodes: ids.map((id: string) => ({
			id,
			timesShown: context.db.get(id)?.timesShown ?? 0,
			shouldShow: shouldShowPrompt(id, context),
		})),
	}),
	requestsMetadata: (_, context) => {
		// Requests have no price.
		const worthsOf = (status: string) => findWithStatus("Request", status, context).map(() => 0);
		return metadataOf({
			new: worthsOf("NEW"),
			assessmentCompleted: worthsOf("ASSESSMENT_COMPLETED"),
		});
	},
	quotesMetadata: (_, context) => {
		const totalsOf = (status: string) =>
			findWithStatus("Quote", status, context).map((quote) => amountsOf(context.db, quote).total);
		return metadataOf({
			approved: totalsOf("APPROVED"),
			changesRequested: totalsOf("CHANGES_REQUESTED"),
			converted: totalsOf("CONVERTED"),
		});
	},
	jobsMetadata: (_, context) => {
		const priceOf = (job: Row) => sum(lineItemsOf(context.db, job).map(costOf));
		const dueAmountOf = (job: Row) => sum(dueItemsOf(job, context).map(costOf));
		return metadataOf({
			actionRequired: findWithStatus("Job", "action_required", context).map(priceOf),
			requiresInvoicing: findWithStatus("Job", "requires_invoicing", context).map(dueAmountOf),
		});
	},
	invoicesMetadata: (_, context) => {
		const balancesOf = (status: string) =>
			findWithStatus("Invoice", status, context).map(
				(invoice) => amountsOf(context.db, invoice).invoiceBalance,
			);
		return metadataOf({
			pastDue: balancesOf("PAST_DUE"),
			awaitingPayment: balancesOf("AWAITING_PAYMENT"),
		});
	},
	briskoPaymentsMobileSignUpProgress: () => ({ undepositedFundsAmount: "12345" }),
	globalMessages: (_, { db }) => ({ nodes: db.all("GlobalMessage") }),
};
