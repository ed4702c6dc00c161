import { decodedId } from "@/utils/encodedId";
import { getAppointmentEnd } from "@/utils/format";
import type { TodaysAppointmentQuery } from "./appointmentsTodayQuery.generated";

type ScheduledItemNode = TodaysAppointmentQuery["scheduledItems"]["nodes"][number];

/** The id of the row for unassigned work. */
export const UNASSIGNED = 0;

export interface Person {
	id: number;
	name: string;
}

/** A visit or an assessment of today. Instants are in seconds. */
export interface TodaysAppointmentItem {
	id: number;
	type: "visit" | "assessment";
	title: string;
	startAt?: number;
	endAt?: number;
	completed: boolean;
	allDay: boolean;
	assignedTo: Person[];
	clientName: string;
	overrideOrder: number;
	routingOrder: number;
	/** Only set for an assessment. */
	requestId?: string;
}

/** Sorts after everything that has an order. */
const LAST_POSITION = 2 ** 31;

const toUnixSeconds = (instant: string | null) =>
	instant ? Date.parse(instant) / 1000 : undefined;

const isAppointment = (
	node: ScheduledItemNode,
): node is Extract<ScheduledItemNode, { __typename: "Visit" | "Assessment" }> =>
	node.__typename === "Visit" || node.__typename === "Assessment";

export const mapAppointments = (nodes: readonly ScheduledItemNode[]): TodaysAppointmentItem[] =>
	nodes.filter(isAppointment).map((node) => ({
		id: decodedId(node.id),
		type: node.__typename === "Visit" ? "visit" : "assessment",
		title: node.title ?? "",
		startAt: toUnixSeconds(node.startAt),
		endAt: toUnixSeconds(getAppointmentEnd(node)),
		completed: node.isComplete,
		allDay: node.allDay,
		assignedTo: node.assignedUsers.nodes.map(({ id, name }) => ({
			id: decodedId(id),
			name: name.full,
		})),
		clientName:
			(node.__typename === "Visit" ? node.visitClient : node.assessmentClient)?.name ?? "",
		overrideOrder: node.overrideOrder || LAST_POSITION,
		routingOrder: node.routingOrder || LAST_POSITION,
		requestId: node.__typename === "Assessment" ? node.request?.id : undefined,
	}));
