import { buildDaySchedule } from "./buildDaySchedule";
import type { ScheduledItemNode } from "./toScheduledItem";

const members = ["ann", "bob"].map((id) => ({ id, name: { full: id } }));

const node = (id: string, fields: Partial<ScheduledItemNode>, people = ["ann"]) =>
	({
		__typename: "Visit",
		id,
		title: id,
		allDay: false,
		assignedUsers: { nodes: people.map((person) => ({ id: person, name: { full: person } })) },
		...fields,
	}) as ScheduledItemNode;

const ids = (items: { id: string }[] = []) => items.map(({ id }) => id);

test("sorts each member's day by the account's clock, with shared work in the lists of all", () => {
	const on = (start: string, end: string) => ({ startAt: `${start}Z`, endAt: `${end}Z` });
	const nodes = [
		// 9:00 in Tokyo is midnight UTC.
		node("late", on("2026-05-14T05:00", "2026-05-14T06:00"), ["ann", "bob", "carl"]),
		node("short", on("2026-05-14T00:00", "2026-05-14T00:30")),
		node("long", on("2026-05-14T00:00", "2026-05-14T02:00")),
		node("until midnight", on("2026-05-13T10:00", "2026-05-13T15:00")),
		node("moved to tomorrow", on("2026-05-14T15:00", "2026-05-14T16:00")),
		node("b", { ...on("2026-05-13T15:00", "2026-05-14T14:59"), allDay: true }),
		node("a", { ...on("2026-05-13T15:00", "2026-05-14T14:59"), allDay: true }),
		node("first", {
			...on("2026-05-13T15:00", "2026-05-14T14:59"),
			allDay: true,
			overrideOrder: 3,
		}),
	];
	const day = { nodes, members, date: new Date(2026, 4, 14), timeZone: "Asia/Tokyo" };
	const { ann, bob } = buildDaySchedule(day);
	expect(ids(ann?.scheduled)).toEqual(["long", "short", "late"]);
	expect(ids(ann?.anytime)).toEqual(["first", "a", "b"]);
	expect(ids(bob?.scheduled)).toEqual(["late"]);
	expect(ann?.scheduled[0]?.startAtDate).toEqual(new Date(2026, 4, 14, 9));

	// After a refetch, only what has changed rerenders.
	expect(buildDaySchedule(day).ann?.scheduled[0]).toBe(ann?.scheduled[0]);
});

test("there is a list for each member also while nothing is known", () => {
	expect(
		buildDaySchedule({ nodes: undefined, members, date: new Date(), timeZone: "UTC" }),
	).toEqual({
		ann: { anytime: [], scheduled: [] },
		bob: { anytime: [], scheduled: [] },
	});
});
