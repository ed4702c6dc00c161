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

type JobActionPermissions = Pick<
	JobPermissions,
	"canEditJobs" | "canDeleteJobs" | "canViewVisits" | "canCreateInvoices" | "canViewPricing"
>;

/**
 * The actions for a job's status, the most important first. The first two are buttons. Undefined leaves a button out,
 * and the others are in the menu.
 */
export function getJobActions(
	job: JobState,
	permissions: JobActionPermissions,
): (JobAction | undefined)[] {
	const ifEditable = (action: JobAction) => (permissions.canEditJobs ? action : undefined);
	// Without the right, these two leave no gap: the next action moves up.
	const visitsAction = permissions.canViewVisits ? [ACTION.GO_TO_VISITS] : [];
	const invoiceAction =
		permissions.canCreateInvoices && permissions.canViewPricing ? [ACTION.GENERATE_INVOICE] : [];
	const isConfirmationSent = Boolean(job.bookingConfirmationSentAt);
	const confirmAction = ifEditable(
		isConfirmationSent ? ACTION.RESEND_BOOKING_CONFIRMATION : ACTION.SEND_BOOKING_CONFIRMATION,
	);
	const closeAction = ifEditable(ACTION.CLOSE_JOB);
	const reopenAction = ifEditable(ACTION.REOPEN_JOB);
	const signAction = ifEditable(ACTION.COLLECT_SIGNATURE);
	const deleteAction = permissions.canDeleteJobs ? ACTION.DELETE_JOB : undefined;
	switch (job.jobStatus) {
		case Status.ACTION_REQUIRED:
			return [closeAction, undefined, ...invoiceAction, signAction, deleteAction];
		case Status.ARCHIVED:
			return [reopenAction, undefined, ...invoiceAction, signAction, deleteAction];
		case Status.LATE:
			return [
				...visitsAction,
				undefined,
				confirmAction,
				...invoiceAction,
				closeAction,
				signAction,
				deleteAction,
			];
		case Status.UNSCHEDULED:
			return [
				...visitsAction,
				undefined,
				...invoiceAction,
				closeAction,
				signAction,
				undefined,
				deleteAction,
			];
		case Status.TODAY:
		case Status.UPCOMING:
		case Status.ACTIVE:
			return isConfirmationSent
				? [
						undefined,
						...visitsAction,
						confirmAction,
						...invoiceAction,
						closeAction,
						signAction,
						deleteAction,
					]
				: [
						confirmAction,
						undefined,
						...visitsAction,
						...invoiceAction,
						closeAction,
						signAction,
						deleteAction,
					];
		case Status.REQUIRES_INVOICING:
			return job.completedAt
				? [...invoiceAction, signAction, reopenAction, deleteAction]
				: [...invoiceAction, signAction, closeAction, confirmAction, deleteAction];
		default:
			return [];
	}
}
