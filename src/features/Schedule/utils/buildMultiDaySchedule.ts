import { addDays } from "date-fns";
import { toCachedScheduledItem } from "./buildDaySchedule";
import { isOnDay } from "./itemViewModel";
import { sortScheduleItems } from "./sortScheduleItems";
import type { ScheduledItem, ScheduledItemNode } from "./toScheduledItem";

/** One of several days side by side. */
export interface MultiDayScheduleEntry {
	date: Date;
	/** The day of the week; 0 is Sunday. */
	day: number;
	scheduled: ScheduledItem[];
	anytime: ScheduledItem[];
}

export const getEmptySchedule = (startAt: Date, length: number): MultiDayScheduleEntry[] =>
	Array.from({ length }, (_, index) => {
		const date = addDays(startAt, index);
		return { date, day: date.getDay(), scheduled: [], anytime: [] };
	});

/** Adds each appointment to every day on which it takes place. */
export function buildMultiDaySchedule(
	days: readonly MultiDayScheduleEntry[],
	nodes: readonly ScheduledItemNode[] | undefined,
	timeZone: string,
): MultiDayScheduleEntry[] {
	const items = (nodes ?? []).map((node) => toCachedScheduledItem(node, timeZone));
	return days.map((entry) => {
		const dayItems = items.filter((item) => isOnDay(item, entry.date));
		return {
			...entry,
			scheduled: dayItems.filter(({ allDay }) => !allDay),
			anytime: dayItems.filter(({ allDay }) => allDay).sort(sortScheduleItems),
		};
	});
}
