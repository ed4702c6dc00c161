import type { ScheduledItemsQuery } from "@/graphql/documents/schedule.generated";
import { toPresentableDate } from "@/utils/format";

export type ScheduledItemNode = ScheduledItemsQuery["scheduledItems"]["nodes"][number];
type Typename = ScheduledItemNode["__typename"];
type NodeOfType<Name extends Typename> = Extract<ScheduledItemNode, { __typename: Name }>;
type ScheduledItemProperty = NonNullable<NodeOfType<"Visit">["visitProperty"]>;

/** A visit, task, assessment or event, with its times in the account's time zone. */
export interface ScheduledItem {
	__typename: Typename;
	typename: Lowercase<Typename>;
	id: string;
	title: string | null;
	/** Whether the title is a default. */
	isDefaultTitle: boolean;
	isComplete: boolean;
	/** On that day, but without a time. */
	allDay: boolean;
	overrideOrder: number | null;
	assignedUsers: ScheduledItemNode["assignedUsers"];
	/** Dates that show the account's time on the phone, and the same as texts. */
	startAtDate: Date;
	endAtDate: Date;
	startAt: string;
	endAt: string;
	clientName?: string;
	property?: ScheduledItemProperty | null;
	instructions?: string | null;
	jobTitle?: string | null;
	jobSource?: string | null;
	/** The request of an assessment; absent without the right to see requests. */
	request?: { id: string };
	description?: string | null;
	recurringSummary?: string | null;
}

function getFieldsOfType(node: ScheduledItemNode) {
	switch (node.__typename) {
		case "Visit":
			return {
				clientName: node.visitClient?.name,
				property: node.visitProperty,
				jobTitle: node.job?.title,
				jobSource: node.job?.source,
			};
		case "Task":
			return { clientName: node.taskClient?.name, property: node.taskProperty };
		case "Assessment":
			return { clientName: node.assessmentClient?.name, property: node.assessmentProperty };
		case "Event":
			return { recurringSummary: node.recurringSummary };
	}
}

/** An appointment without a start is placed at the current time; one without an end ends at its start. */
export function toScheduledItem(node: ScheduledItemNode, timeZone: string): ScheduledItem {
	const toPresentable = toPresentableDate(timeZone);
	const startAtDate = toPresentable(node.startAt ?? Date.now());
	const endAtDate = node.endAt ? toPresentable(node.endAt) : startAtDate;
	return {
		...node,
		...getFieldsOfType(node),
		startAt: startAtDate.toISOString(),
		endAt: endAtDate.toISOString(),
		startAtDate,
		endAtDate,
		typename: node.__typename.toLowerCase() as Lowercase<Typename>,
	};
}

export const isType =
	(typename: Typename) =>
	(item: Pick<ScheduledItem, "__typename">): boolean =>
		item.__typename === typename;
export const isEvent = isType("Event");
