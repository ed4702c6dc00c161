import { QuoteStatusTypeEnum as Status } from "@/graphql/enums";
import type { QuotePermissions } from "@/modules/CreateSources";

export const QuoteAction = {
	SCHEDULE_JOB: "scheduleJob",
	APPROVE_AND_SCHEDULE: "approveAndScheduleJob",
	APPROVE_AND_INVOICE: "approveAndInvoice",
	SEND: "reviewAndSend",
	RESEND: "resend",
	COLLECT_SIGNATURE: "collectSignature",
	COLLECT_DEPOSIT: "collectDeposit",
	APPROVE: "approve",
	GENERATE_INVOICE: "generateInvoice",
	ARCHIVE: "archive",
	DELETE: "delete",
} as const;
export type QuoteAction = (typeof QuoteAction)[keyof typeof QuoteAction];

export type ActionPermissions = Pick<
	QuotePermissions,
	| "readQuotes"
	| "writeQuotes"
	| "createJobs"
	| "createInvoices"
	| "deleteQuotes"
	| "showPricing"
	| "canAccessFlattenedNav"
>;

function isAllowed(
	action: QuoteAction,
	permissions: ActionPermissions,
	isDepositDue: boolean,
): boolean {
	const { readQuotes, writeQuotes, createJobs, createInvoices, deleteQuotes, showPricing } =
		permissions;
	const canChange = writeQuotes && showPricing;
	const canInvoice = canChange && permissions.canAccessFlattenedNav && createInvoices;
	switch (action) {
		case QuoteAction.SCHEDULE_JOB:
			return readQuotes && createJobs;
		case QuoteAction.APPROVE_AND_SCHEDULE:
			return canChange && createJobs && !isDepositDue;
		case QuoteAction.APPROVE_AND_INVOICE:
			return canInvoice && !isDepositDue;
		case QuoteAction.GENERATE_INVOICE:
			return canInvoice;
		case QuoteAction.COLLECT_DEPOSIT:
			return canChange && isDepositDue;
		case QuoteAction.DELETE:
			return deleteQuotes && showPricing;
		default:
			return canChange;
	}
}

/** The actions of each status, the most likely first. */
const actionsByStatus: Partial<Record<Status, readonly QuoteAction[]>> = {
	[Status.APPROVED]: [
		QuoteAction.SCHEDULE_JOB,
		QuoteAction.GENERATE_INVOICE,
		QuoteAction.RESEND,
		QuoteAction.COLLECT_SIGNATURE,
		QuoteAction.COLLECT_DEPOSIT,
		QuoteAction.ARCHIVE,
		QuoteAction.DELETE,
	],
	[Status.CONVERTED]: [
		QuoteAction.SCHEDULE_JOB,
		QuoteAction.RESEND,
		QuoteAction.COLLECT_SIGNATURE,
		QuoteAction.COLLECT_DEPOSIT,
		QuoteAction.DELETE,
	],
};

/** The actions of each status in which the quote can be approved, apart from the approval. */
const actionsBesideApproval: Partial<Record<Status, readonly QuoteAction[]>> = {
	[Status.DRAFT]: [QuoteAction.SEND, QuoteAction.DELETE],
	[Status.AWAITING_RESPONSE]: [QuoteAction.RESEND, QuoteAction.ARCHIVE, QuoteAction.DELETE],
	[Status.CHANGES_REQUESTED]: [QuoteAction.RESEND, QuoteAction.ARCHIVE, QuoteAction.DELETE],
	[Status.ARCHIVED]: [QuoteAction.RESEND, QuoteAction.DELETE],
};

/**
 * The user's next actions for a quote of this status, the most likely first. A quote with an unpaid deposit can't be
 * approved and converted in one press.
 */
export function getActionsByQuoteState(
	status: Status,
	permissions: ActionPermissions,
	isDepositDue: boolean,
): QuoteAction[] {
	const isPossible = (action: QuoteAction) => isAllowed(action, permissions, isDepositDue);
	const [sendAction, ...otherActions] = actionsBesideApproval[status] ?? [];
	if (!sendAction) return (actionsByStatus[status] ?? []).filter(isPossible);

	const approveAndConvertAction = [
		QuoteAction.APPROVE_AND_SCHEDULE,
		QuoteAction.APPROVE_AND_INVOICE,
	].find(isPossible);
	const firstActions = approveAndConvertAction
		? [approveAndConvertAction, sendAction, QuoteAction.APPROVE]
		: [QuoteAction.APPROVE, sendAction];
	return [...firstActions, ...otherActions].filter(isPossible);
}
