import { JobStatusTypeEnum as Status } from "@/graphql/enums";
import type { JobPermissions } from "../hooks/useJobPermissions";

export const ACTION = {
	GO_TO_VISITS: "goToVisits",
	SEND_BOOKING_CONFIRMATION: "sendBookingConfirmation",
	RESEND_BOOKING_CONFIRMATION: "resendBookingConfirmation",
	GENERATE_INVOICE: "generateInvoice",
	CLOSE_JOB: "closeJob",
	REOPEN_JOB: "reopenJob",
	COLLECT_SIGNATURE: "collectSignature",
	DELETE_JOB: "deleteJob",
} as const;
export type JobAction = (typeof ACTION)[keyof typeof ACTION];

interface JobState {
	jobStatus: Status;
	completedAt?: string | null;
	bookingConfirmationSentAt?: string | null;
}

type Rights = Pick<
	JobPermissions,
	"canEditJobs" | "canDeleteJobs" | "canViewVisits" | "canCreateInvoices" | "canViewPricing"
>;

/**
 * The actions for a job's status, the most important first. The first two are buttons. Undefined leaves a button out,
 * and the others are in the menu.
 */
export function getJobActions(job: JobState, may: Rights): (JobAction | undefined)[] {
	const edit = (action: JobAction) => (may.canEditJobs ? action : undefined);
	// Without the right, these two leave no gap: the next action moves up.
	const visits = may.canViewVisits ? [ACTION.GO_TO_VISITS] : [];
	const invoice = may.canCreateInvoices && may.canViewPricing ? [ACTION.GENERATE_INVOICE] : [];
	const isSent = Boolean(job.bookingConfirmationSentAt);
	const confirm = edit(
		isSent ? ACTION.RESEND_BOOKING_CONFIRMATION : ACTION.SEND_BOOKING_CONFIRMATION,
	);
	const close = edit(ACTION.CLOSE_JOB);
	const reopen = edit(ACTION.REOPEN_JOB);
	const sign = edit(ACTION.COLLECT_SIGNATURE);
	const remove = may.canDeleteJobs ? ACTION.DELETE_JOB : undefined;
	switch (job.jobStatus) {
		case Status.ACTION_REQUIRED:
			return [close, undefined, ...invoice, sign, remove];
		case Status.ARCHIVED:
			return [reopen, undefined, ...invoice, sign, remove];
		case Status.LATE:
			return [...visits, undefined, confirm, ...invoice, close, sign, remove];
		case Status.UNSCHEDULED:
			return [...visits, undefined, ...invoice, close, sign, undefined, remove];
		case Status.TODAY:
		case Status.UPCOMING:
		case Status.ACTIVE:
			return isSent
				? [undefined, ...visits, confirm, ...invoice, close, sign, remove]
				: [confirm, undefined, ...visits, ...invoice, close, sign, remove];
		case Status.REQUIRES_INVOICING:
			return job.completedAt
				? [...invoice, sign, reopen, remove]
				: [...invoice, sign, close, confirm, remove];
		default:
			return [];
	}
}
