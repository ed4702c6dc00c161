import { addMinutes } from "date-fns";
import { sortScheduleItems } from "@/features/Schedule";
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
	return (ownEntries.length ? ownEntries : [...entries]).sort(
		(a, b) => Date.parse(b.startAt) - Date.parse(a.startAt),
	)[0];
}

export function toScheduleCard(
	node: AppointmentNode,
	timeZone: string,
	userId: string | undefined,
): ScheduleCard {
	const toAccountTime = (instant: string | null) =>
		instant ? toPresentableDate(timeZone)(instant) : undefined;
	const assignees = node.assignedUsers.nodes;
	const ownAssignment = assignees.filter(({ id }) => id === userId);
	const others = assignees.filter(({ id }) => id !== userId);
	const namesOfAssignees = [...ownAssignment, ...others].map(({ name }) => name.full);
	const { id, allDay, isComplete, title, isDefaultTitle, overrideOrder } = node;
	const sharedFields = {
		...{ id, allDay, isComplete, title, isDefaultTitle, overrideOrder },
		startAtDate: toAccountTime(node.startAt),
		endAtDate: toAccountTime(getAppointmentEnd(node)),
		namesOfAssignees,
		initialsOfAssignees: namesOfAssignees.map(initialsOf),
		isMine: ownAssignment.length > 0,
	};
	if (node.__typename === "Assessment")
		return {
			...sharedFields,
			typename: "assessment",
			clientName: node.assessmentClient?.name,
			property: node.assessmentProperty,
			appointmentId: node.request?.id ?? id,
			requestId: node.request?.id,
			isLate: false,
			incompleteJobFormsCount: 0,
		};
	return {
		...sharedFields,
		typename: "visit",
		clientName: node.visitClient.name,
		property: node.visitProperty,
		appointmentId: id,
		jobTitle: node.job?.title,
		isLate: node.visitStatus === "LATE",
		incompleteJobFormsCount: node.incompleteJobFormsCount,
		hasRunningTimer: node.timeSheetEntries.nodes.some(({ ticking }) => ticking),
		timer: getTimer(node.timeSheetEntries.nodes, userId),
	};
}

const toSortableItem = (card: ScheduleCard) => ({
	...card,
	startAtDate: card.startAtDate ?? new Date(0),
});

/** Appointments with a time come before those without: mixed, they have no consistent order. */
export const compareByTime = (a: ScheduleCard, b: ScheduleCard): number =>
	Number(a.allDay) - Number(b.allDay) || sortScheduleItems(toSortableItem(a), toSortableItem(b));

/** Completed cards come before open ones. */
export const sortCards = (cards: readonly ScheduleCard[]): ScheduleCard[] =>
	[...cards].sort((a, b) => Number(b.isComplete) - Number(a.isComplete) || compareByTime(a, b));

/**
 * The open appointment to go to next; expects cards in order. One with a time is next from half an hour before it
 * starts. Until then, the work without a time goes on.
 */
export function findNextOpenCard(
	cards: readonly ScheduleCard[],
	now: Date,
): ScheduleCard | undefined {
	const openCards = cards.filter(({ isComplete }) => !isComplete);
	const soonTime = +addMinutes(now, 30);
	const getStartTime = ({ allDay, startAtDate }: ScheduleCard) =>
		allDay || !startAtDate ? Infinity : +startAtDate;
	return (
		openCards.find((card) => getStartTime(card) <= soonTime) ??
		openCards.find((card) => getStartTime(card) === Infinity) ??
		openCards[0]
	);
}

/** Expects sorted cards: finds the one with the user's running timer, else the next open one. */
export function getIndexOfNextActiveCard(
	cards: readonly ScheduleCard[],
	userId: string | undefined,
	now: Date,
): number {
	const runningCard = cards.find(({ timer }) => timer?.ticking && timer.user.id === userId);
	const nextCard = runningCard ?? findNextOpenCard(cards, now);
	return nextCard ? cards.indexOf(nextCard) : 0;
}
