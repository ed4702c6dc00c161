import { initialsOf } from "@/modules/AppointmentMap";
import { getAppointmentEnd, toPresentableDate } from "@/utils/format";
import type { HomeScheduleQuery } from "./documents.generated";

type Node = NonNullable<HomeScheduleQuery["scheduledItems"]>["nodes"][number];
type AppointmentNode = Extract<Node, { __typename: "Visit" | "Assessment" }>;
type VisitNode = Extract<Node, { __typename: "Visit" }>;
type TimeSheetEntry = VisitNode["timeSheetEntries"]["nodes"][number];

export const isAppointment = (node: Node): node is AppointmentNode =>
	node.__typename === "Visit" || node.__typename === "Assessment";

/** A visit or an assessment of today, with its times in the account's time zone. */
export interface ScheduleCard {
	id: string;
	typename: "visit" | "assessment";
	clientName?: string;
	/** Undefined if no time is set. */
	startAtDate?: Date;
	endAtDate?: Date;
	allDay: boolean;
	isComplete: boolean;
	title: string | null;
	isDefaultTitle: boolean;
	overrideOrder: number | null;
	property?: VisitNode["visitProperty"];
	/** The id of its map pin: for an assessment, its request's. */
	appointmentId: string;
	/** The signed-in user comes first. */
	initialsOfAssignees: string[];
	/** In the same order. */
	namesOfAssignees: string[];
	isMine: boolean;
	requestId?: string;
	jobTitle?: string | null;
	isLate: boolean;
	incompleteJobFormsCount: number;
	/** Any user's timer. */
	hasRunningTimer?: boolean;
	timer?: Pick<TimeSheetEntry, "startAt" | "ticking" | "visitDurationTotal" | "user">;
}

/** The signed-in user's latest time entry on a visit, otherwise anyone's. */
function getTimer(entries: readonly TimeSheetEntry[], userId: string | undefined) {
	const ownEntries = entries.filter(({ user }) => user.id === userId);
	const candidates = ownEntries.length > 0 ? ownEntries : [...entries];
	const [latestEntry] = candidates.sort((a, b) => Date.parse(b.startAt) - Date.parse(a.startAt));
	return latestEntry;
}

export function toScheduleCard(
	node: AppointmentNode,
	timeZone: string,
	userId: string | undefined,
): ScheduleCard {
	const toAccountTime = (instant: string | null) =>
		instant ? toPresentableDate(timeZone)(instant) : undefined;
	const assignees = node.assignedUsers.nodes;
	const signedInAssignees = assignees.filter(({ id }) => id === userId);
	const otherAssignees = assignees.filter(({ id }) => id !== userId);
	const namesOfAssignees = [...signedInAssignees, ...otherAssignees].map(({ name }) => name.full);
	const sharedFields = {
		id: node.id,
		allDay: node.allDay,
		isComplete: node.isComplete,
		title: node.title,
		isDefaultTitle: node.isDefaultTitle,
		overrideOrder: node.overrideOrder,
		startAtDate: toAccountTime(node.startAt),
		endAtDate: toAccountTime(getAppointmentEnd(node)),
		namesOfAssignees,
		initialsOfAssignees: namesOfAssignees.map(initialsOf),
		isMine: signedInAssignees.length > 0,
	};
	if (node.__typename === "Assessment")
		return {
			...sharedFields,
			typename: "assessment",
			clientName: node.assessmentClient?.name,
			property: node.assessmentProperty,
			appointmentId: node.request?.id ?? node.id,
			requestId: node.request?.id,
			isLate: false,
			incompleteJobFormsCount: 0,
		};
	return {
		...sharedFields,
		typename: "visit",
		clientName: node.visitClient.name,
		property: node.visitProperty,
		appointmentId: node.id,
		jobTitle: node.job?.title,
		isLate: node.visitStatus === "LATE",
		incompleteJobFormsCount: node.incompleteJobFormsCount,
		hasRunningTimer: node.timeSheetEntries.nodes.some(({ ticking }) => ticking),
		timer: getTimer(node.timeSheetEntries.nodes, userId),
	};
}
