import type { ScheduleMember } from "@/providers/ScheduleStore";
import { compareScheduled, isOnDay, ScheduledItemViewModel } from "./itemViewModel";
import { sortScheduleItems } from "./sortScheduleItems";
import { type ScheduledItem, type ScheduledItemNode, toScheduledItem } from "./toScheduledItem";

/** One member's day, each list in the order in which it is shown. */
export interface MemberSchedule {
	anytime: ScheduledItem[];
	scheduled: ScheduledItem[];
}
export type DaySchedule = Record<string, MemberSchedule>;

const converted = new WeakMap<ScheduledItemNode, { timeZone: string; item: ScheduledItem }>();

/**
 * An item that hasn't changed since the last answer stays the same object, so that it doesn't rerender. Converting
 * time zones is slow, too.
 */
export function itemOf(node: ScheduledItemNode, timeZone: string): ScheduledItem {
	const known = converted.get(node);
	if (known?.timeZone === timeZone) return known.item;
	const item = toScheduledItem(node, timeZone);
	// Without a time it is placed at the current one, which moves on.
	if (node.startAt && node.endAt) converted.set(node, { timeZone, item });
	return item;
}

interface Day {
	nodes: readonly ScheduledItemNode[] | undefined;
	date: Date;
	members: readonly ScheduleMember[];
	timeZone: string;
}

/** Each member's day; shared work is in the lists of every member who does it. */
export function buildDaySchedule({ nodes = [], date, members, timeZone }: Day): DaySchedule {
	const lists = new Map(
		members.map(({ id }) => [id, { anytime: [], scheduled: [] } as MemberSchedule]),
	);
	const items = nodes.map((node) => itemOf(node, timeZone)).filter((item) => isOnDay(item, date));
	const timed = items
		.filter(({ allDay }) => !allDay)
		.map((item) => new ScheduledItemViewModel(item, date))
		.sort(compareScheduled)
		.map(({ scheduledItem }) => scheduledItem);
	const anytime = items.filter(({ allDay }) => allDay).sort(sortScheduleItems);
	for (const item of [...timed, ...anytime])
		for (const { id } of item.assignedUsers.nodes)
			lists.get(id)?.[item.allDay ? "anytime" : "scheduled"].push(item);
	return Object.fromEntries(lists);
}
