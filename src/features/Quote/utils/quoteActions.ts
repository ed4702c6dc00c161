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
const Action = QuoteAction;

export type ActionRights = Pick<
	QuotePermissions,
	| "readQuotes"
	| "writeQuotes"
	| "createJobs"
	| "createInvoices"
	| "deleteQuotes"
	| "showPricing"
	| "canAccessFlattenedNav"
>;

function isAllowed(action: QuoteAction, may: ActionRights, isDepositDue: boolean): boolean {
	const mayChange = may.writeQuotes && may.showPricing;
	const mayInvoice = mayChange && may.canAccessFlattenedNav && may.createInvoices;
	switch (action) {
		case Action.SCHEDULE_JOB:
			return may.readQuotes && may.createJobs;
		case Action.APPROVE_AND_SCHEDULE:
			return mayChange && may.createJobs && !isDepositDue;
		case Action.APPROVE_AND_INVOICE:
			return mayInvoice && !isDepositDue;
		case Action.GENERATE_INVOICE:
			return mayInvoice;
		case Action.COLLECT_DEPOSIT:
			return mayChange && isDepositDue;
		case Action.DELETE:
			return may.deleteQuotes && may.showPricing;
		default:
			return mayChange;
	}
}

/**
 * The user's next actions for a quote of this status, the most likely first. A quote with an unpaid deposit can't be
 * approved and converted in one press.
 */
export function getActionsByQuoteState(
	status: Status,
	may: ActionRights,
	isDepositDue: boolean,
): QuoteAction[] {
	const isPossible = (action: QuoteAction) => isAllowed(action, may, isDepositDue);
	const approving = (send: QuoteAction, ...others: QuoteAction[]): QuoteAction[] => {
		const [andMore] = [Action.APPROVE_AND_SCHEDULE, Action.APPROVE_AND_INVOICE].filter(isPossible);
		return [...(andMore ? [andMore, send, Action.APPROVE] : [Action.APPROVE, send]), ...others];
	};
	const lists: Record<Status, QuoteAction[]> = {
		[Status.DRAFT]: approving(Action.SEND, Action.DELETE),
		[Status.AWAITING_RESPONSE]: approving(Action.RESEND, Action.ARCHIVE, Action.DELETE),
		[Status.CHANGES_REQUESTED]: approving(Action.RESEND, Action.ARCHIVE, Action.DELETE),
		[Status.APPROVED]: [
			Action.SCHEDULE_JOB,
			Action.GENERATE_INVOICE,
			Action.RESEND,
			Action.COLLECT_SIGNATURE,
			Action.COLLECT_DEPOSIT,
			Action.ARCHIVE,
			Action.DELETE,
		],
		[Status.CONVERTED]: [
			Action.SCHEDULE_JOB,
			Action.RESEND,
			Action.COLLECT_SIGNATURE,
			Action.COLLECT_DEPOSIT,
			Action.DELETE,
		],
		[Status.ARCHIVED]: approving(Action.RESEND, Action.DELETE),
	};
	return (lists[status] ?? []).filter(isPossible);
}
