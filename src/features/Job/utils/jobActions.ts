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

/** Undefined keeps a button's place empty, so that the next action stays in the menu. */
type ActionSlot = JobAction | undefined;

const {
	GO_TO_VISITS,
	SEND_BOOKING_CONFIRMATION,
	RESEND_BOOKING_CONFIRMATION,
	GENERATE_INVOICE,
	CLOSE_JOB,
	REOPEN_JOB,
	COLLECT_SIGNATURE,
	DELETE_JOB,
} = ACTION;

/** The actions for a job's status, the most important first. The first two slots are buttons, the others are a menu. */
function getActionSlots(job: JobState): ActionSlot[] {
	const isConfirmationSent = Boolean(job.bookingConfirmationSentAt);
	const confirmation = isConfirmationSent ? RESEND_BOOKING_CONFIRMATION : SEND_BOOKING_CONFIRMATION;
	const menu = [GENERATE_INVOICE, CLOSE_JOB, COLLECT_SIGNATURE, DELETE_JOB];
	switch (job.jobStatus) {
		case Status.ACTION_REQUIRED:
			return [CLOSE_JOB, undefined, GENERATE_INVOICE, COLLECT_SIGNATURE, DELETE_JOB];
		case Status.ARCHIVED:
			return [REOPEN_JOB, undefined, GENERATE_INVOICE, COLLECT_SIGNATURE, DELETE_JOB];
		case Status.LATE:
			return [GO_TO_VISITS, undefined, confirmation, ...menu];
		case Status.UNSCHEDULED:
			return [GO_TO_VISITS, undefined, ...menu];
		case Status.TODAY:
		case Status.UPCOMING:
		case Status.ACTIVE:
			return isConfirmationSent
				? [undefined, GO_TO_VISITS, confirmation, ...menu]
				: [confirmation, undefined, GO_TO_VISITS, ...menu];
		case Status.REQUIRES_INVOICING:
			return job.completedAt
				? [GENERATE_INVOICE, COLLECT_SIGNATURE, REOPEN_JOB, DELETE_JOB]
				: [GENERATE_INVOICE, COLLECT_SIGNATURE, CLOSE_JOB, confirmation, DELETE_JOB];
		default:
			return [];
	}
}

/** The actions for a job's status that the user may take. */
export function getJobActions(job: JobState, permissions: JobActionPermissions): ActionSlot[] {
	const { canEditJobs } = permissions;
	const isAllowed: Record<JobAction, boolean> = {
		[GO_TO_VISITS]: permissions.canViewVisits,
		[SEND_BOOKING_CONFIRMATION]: canEditJobs,
		[RESEND_BOOKING_CONFIRMATION]: canEditJobs,
		[GENERATE_INVOICE]: permissions.canCreateInvoices && permissions.canViewPricing,
		[CLOSE_JOB]: canEditJobs,
		[REOPEN_JOB]: canEditJobs,
		[COLLECT_SIGNATURE]: canEditJobs,
		[DELETE_JOB]: permissions.canDeleteJobs,
	};
	const slots: ActionSlot[] = [];
	for (const action of getActionSlots(job)) {
		if (!action || isAllowed[action]) {
			slots.push(action);
			continue;
		}
		// Who may not see visits or write invoices still gets a button: the next action moves up. The others leave their slot
		// empty.
		const doesNextMoveUp = action === GO_TO_VISITS || action === GENERATE_INVOICE;
		if (!doesNextMoveUp) slots.push(undefined);
	}
	return slots;
}
