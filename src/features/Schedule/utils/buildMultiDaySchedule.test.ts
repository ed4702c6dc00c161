import { buildMultiDaySchedule, getEmptySchedule } from "./buildMultiDaySchedule";
import type { ScheduledItemNode } from "./toScheduledItem";

const node = (id: string, startAt: string, endAt: string | null, allDay = false) =>
	({
		__typename: "Visit",
		id,
		title: id,
		allDay,
		startAt: `2026-05-${startAt}Z`,
		endAt: endAt && `2026-05-${endAt}Z`,
		assignedUsers: { nodes: [] },
	}) as unknown as ScheduledItemNode;

test("an appointment is on each day on which it takes place, by the account's clock", () => {
	// Monday, the 11th; Tokyo is nine hours ahead of UTC.
	const days = getEmptySchedule(new Date(2026, 4, 11), 3);
	const schedule = buildMultiDaySchedule(
		days,
		[
			node("over midnight", "11T13:00", "11T17:00"),
			node("until midnight", "12T10:00", "12T15:00"),
			node("since last week", "07T00:00", "10T16:00"),
			node("whole week", "10T15:00", "17T14:59", true),
			node("one day", "11T15:00", "12T15:00", true),
			node("without an end", "10T15:00", null, true),
			node("next week", "18T00:00", "18T01:00"),
		],
		"Asia/Tokyo",
	);
	const titles = (list: "scheduled" | "anytime") =>
		schedule.map((entry) => entry[list].map(({ title }) => title));
	expect(titles("scheduled")).toEqual([
		["over midnight", "since last week"],
		["over midnight", "until midnight"],
		[],
	]);
	expect(titles("anytime")).toEqual([
		["whole week", "without an end"],
		["one day", "whole week"],
		["whole week"],
	]);
	expect(schedule.map(({ day }) => day)).toEqual([1, 2, 3]);
});
