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

const last: RequestAction[] = ["convertToQuote", "convertToJob", "archive", "delete"];
const booked: RequestAction[] = [
	"convertToQuote",
	"convertToJob",
	"resendBookingConfirmation",
	"archive",
	"delete",
];

const byStatus: Partial<Record<Status, RequestAction[]>> = {
	[Status.NEW]: ["scheduleAssessment", ...last],
	[Status.UNSCHEDULED]: ["scheduleAssessment", ...last],
	[Status.UPCOMING]: ["sendBookingConfirmation", "completeAssessment", ...booked],
	[Status.TODAY]: ["completeAssessment", "sendBookingConfirmation", ...booked],
	[Status.OVERDUE]: ["completeAssessment", ...last],
	[Status.ASSESSMENT_COMPLETED]: ["uncompleteAssessment", ...last],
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

/** Whether an assessment is still to come. */
export const isBooked = (status: Status): boolean =>
	status === Status.UPCOMING || status === Status.TODAY;

/** With a booked assessment there is one next action; otherwise there are two buttons. */
export const countButtons = (status: Status): number => (isBooked(status) ? 1 : 2);

interface Situation {
	request: Pick<RequestRecord, "requestStatus" | "assessment">;
	may: RequestPermissions;
	userId: string | undefined;
	/** Whether the account sends confirmations. */
	confirms: boolean;
}

/** What the user may do with the request now, the most likely first. */
export function getRequestActions({ request, may, userId, confirms }: Situation): RequestAction[] {
	const { assessment, requestStatus } = request;
	const isOwn = assessment?.assignedUsers.nodes.some(({ id }) => id === userId);
	const mayComplete =
		Boolean(assessment) &&
		(may.completeAllAssessments || (may.completeAssignedToAssessments && Boolean(isOwn)));
	const wasSent = Boolean(assessment?.bookingConfirmation);
	const isComplete = Boolean(assessment?.isComplete);
	const isConverted = requestStatus === Status.CONVERTED;
	const endsAt = assessment?.endAt ?? assessment?.startAt;
	const isToCome = !isComplete && Boolean(endsAt && new Date(endsAt) > correctedNow());
	const mayConfirm = may.editRequests && confirms && (isToCome || !isConverted);
	const offered: Record<RequestAction, boolean> = {
		scheduleAssessment: may.editSchedule,
		convertToQuote: may.convertToQuote,
		convertToJob: may.convertToJob,
		completeAssessment: mayComplete && !isComplete && (Boolean(endsAt) || !isConverted),
		uncompleteAssessment: mayComplete && isComplete,
		sendBookingConfirmation: mayConfirm && !wasSent,
		resendBookingConfirmation: mayConfirm && wasSent,
		archive: may.editRequests,
		unarchive: may.editRequests,
		delete: may.deleteRequests && (!assessment || may.deleteSchedule),
	};
	return (byStatus[requestStatus] ?? []).filter((action) => offered[action]);
}
