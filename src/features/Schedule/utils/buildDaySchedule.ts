import type { ScheduleMember } from "@/providers/ScheduleStore";
import { compareScheduled, isOnDay, ScheduledItemViewModel } from "./itemViewModel";
import { sortScheduleItems } from "./sortScheduleItems";
import { type ScheduledItem, type ScheduledItemNode, toScheduledItem } from "./toScheduledItem";

/** One member's day, each list in the order in which it is shown. */
interface MemberSchedule {
	anytime: ScheduledItem[];
	scheduled: ScheduledItem[];
}
export const emptyMemberSchedule: MemberSchedule = { anytime: [], scheduled: [] };

/** By the members' ids. */
export type DaySchedule = Record<string, MemberSchedule>;

const convertedItems = new WeakMap<ScheduledItemNode, { timeZone: string; item: ScheduledItem }>();

/**
 * An item that hasn't changed since the last response stays the same object, so that it doesn't rerender. Converting
 * time zones is slow, too.
 */
export function toCachedScheduledItem(node: ScheduledItemNode, timeZone: string): ScheduledItem {
	const cachedItem = convertedItems.get(node);
	if (cachedItem?.timeZone === timeZone) return cachedItem.item;
	const item = toScheduledItem(node, timeZone);
	// Without a time it is placed at the current one, which moves on.
	if (node.startAt && node.endAt) convertedItems.set(node, { timeZone, item });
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
	const schedules = new Map<string, MemberSchedule>();
	for (const { id } of members) schedules.set(id, { anytime: [], scheduled: [] });
	const items = nodes
		.map((node) => toCachedScheduledItem(node, timeZone))
		.filter((item) => isOnDay(item, date));
	const timedItems = items
		.filter(({ allDay }) => !allDay)
		.map((item) => new ScheduledItemViewModel(item, date))
		.sort(compareScheduled)
		.map(({ scheduledItem }) => scheduledItem);
	const anytimeItems = items.filter(({ allDay }) => allDay).sort(sortScheduleItems);
	for (const item of timedItems)
		for (const { id } of item.assignedUsers.nodes) schedules.get(id)?.scheduled.push(item);
	for (const item of anytimeItems)
		for (const { id } of item.assignedUsers.nodes) schedules.get(id)?.anytime.push(item);
	return Object.fromEntries(schedules);
}
