import { RequestStatusTypeEnum as Status } from "@/graphql/enums";
import { correctedNow } from "@/utils/network";
import type { RequestPermissions, RequestRecord } from "../hooks";

export type RequestAction =
	| "scheduleAssessment"
	| "convertToQuote"
	| "convertToJob"
	| "completeAssessment"
	| "uncompleteAssessment"
	| "sendBookingConfirmation"
	| "resendBookingConfirmation"
	| "archive"
	| "unarchive"
	| "delete";

const generalActions: RequestAction[] = ["convertToQuote", "convertToJob", "archive", "delete"];
const generalActionsOfBooked: RequestAction[] = [
	"convertToQuote",
	"convertToJob",
	"resendBookingConfirmation",
	"archive",
	"delete",
];

/** The actions of each status, the most likely first. */
const actionsByStatus: Partial<Record<Status, RequestAction[]>> = {
	[Status.NEW]: ["scheduleAssessment", ...generalActions],
	[Status.UNSCHEDULED]: ["scheduleAssessment", ...generalActions],
	[Status.UPCOMING]: ["sendBookingConfirmation", "completeAssessment", ...generalActionsOfBooked],
	[Status.TODAY]: ["completeAssessment", "sendBookingConfirmation", ...generalActionsOfBooked],
	[Status.OVERDUE]: ["completeAssessment", ...generalActions],
	[Status.ASSESSMENT_COMPLETED]: ["uncompleteAssessment", ...generalActions],
	// The quote may have been written before the assessment was completed, or even took place.
	[Status.CONVERTED]: [
		"completeAssessment",
		"sendBookingConfirmation",
		"convertToQuote",
		"convertToJob",
		"resendBookingConfirmation",
		"uncompleteAssessment",
		"delete",
	],
	[Status.ARCHIVED]: ["unarchive", "convertToQuote", "convertToJob", "delete"],
};

/** Whether an assessment is planned for today or later. */
export const isBooked = (status: Status): boolean =>
	status === Status.UPCOMING || status === Status.TODAY;

/** With a booked assessment there is one next action, and otherwise there are two buttons. */
export const countButtons = (status: Status): number => (isBooked(status) ? 1 : 2);

interface RequestActionsOptions {
	request: Pick<RequestRecord, "requestStatus" | "assessment">;
	permissions: RequestPermissions;
	userId: string | undefined;
	/** Whether the account sends confirmations. */
	hasBookingConfirmations: boolean;
}

/** What the user may do with the request now, the most likely first. */
export function getRequestActions({
	request: { assessment, requestStatus },
	permissions,
	userId,
	hasBookingConfirmations,
}: RequestActionsOptions): RequestAction[] {
	const isAssigned = Boolean(assessment?.assignedUsers.nodes.some(({ id }) => id === userId));
	const canCompleteThis =
		permissions.completeAllAssessments || (permissions.completeAssignedToAssessments && isAssigned);
	const canChangeCompletion = Boolean(assessment) && canCompleteThis;
	const isComplete = Boolean(assessment?.isComplete);
	const isConverted = requestStatus === Status.CONVERTED;
	const endsAt = assessment?.endAt ?? assessment?.startAt;
	const hasTime = Boolean(endsAt);
	const isUpcoming = !isComplete && Boolean(endsAt && new Date(endsAt) > correctedNow());
	// Other requests only list these actions while their status says that an assessment is planned. A converted request
	// always lists them, so its assessment's times decide.
	const isAssessmentPlanned = hasTime || !isConverted;
	const isAssessmentToCome = isUpcoming || !isConverted;
	const canConfirm = permissions.editRequests && hasBookingConfirmations && isAssessmentToCome;
	const isConfirmationSent = Boolean(assessment?.bookingConfirmation);
	const isAvailable: Record<RequestAction, boolean> = {
		scheduleAssessment: permissions.editSchedule,
		convertToQuote: permissions.convertToQuote,
		convertToJob: permissions.convertToJob,
		completeAssessment: canChangeCompletion && !isComplete && isAssessmentPlanned,
		uncompleteAssessment: canChangeCompletion && isComplete,
		sendBookingConfirmation: canConfirm && !isConfirmationSent,
		resendBookingConfirmation: canConfirm && isConfirmationSent,
		archive: permissions.editRequests,
		unarchive: permissions.editRequests,
		delete: permissions.deleteRequests && (!assessment || permissions.deleteSchedule),
	};
	return (actionsByStatus[requestStatus] ?? []).filter((action) => isAvailable[action]);
}
