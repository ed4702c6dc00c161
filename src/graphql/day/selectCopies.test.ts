import type { StoredDayQuery } from "@/utils/storage";
import { selectCopies } from "./selectCopies";

const [today, tomorrow] = ["2026-05-04T06:00:00.000Z", "2026-05-05T06:00:00.000Z"];
const visit = (id: string, ...team: string[]) => ({
	__typename: "Visit",
	id,
	assignedUsers: { nodes: team.map((member) => ({ id: member })) },
	details: "x".repeat(1000),
});
const copy = (name: string, day = today, fields: Partial<StoredDayQuery> = {}): StoredDayQuery => ({
	name,
	day,
	takenAt: 1,
	variables: { authenticatedUserId: "me" },
	data: {},
	...fields,
});
const nodes = [visit("1", "tom"), visit("2", "tom", "me"), visit("3", "dana"), visit("4", "me")];
const plan = copy("SchedulePrefetch", today, { data: { scheduledItems: { nodes } } });
const opened = (visitId: string) => copy("Visit", today, { variables: { visitId } });
const copies = [opened("9"), copy("ScheduledItems", tomorrow), opened("4"), plan, copy("Home")];
const keptIn = (room: number): StoredDayQuery[] =>
	selectCopies(copies, [today, tomorrow], room).map((text) => JSON.parse(text));

test("today comes before tomorrow and lists before details, and no visit is kept twice", () => {
	expect(keptIn(100_000).map(({ name, variables }) => variables.visitId ?? name)).toEqual([
		"Home",
		"SchedulePrefetch",
		"9",
		"ScheduledItems",
	]);
});

test("if space is short, the user's own visits are complete, and the others keep their places", () => {
	const kept = keptIn(3000).find(({ name }) => name === "SchedulePrefetch");
	expect(kept?.data).toEqual({
		scheduledItems: {
			nodes: [
				{ __typename: "Visit", id: "1" },
				nodes[1],
				{ __typename: "Visit", id: "3" },
				nodes[3],
			],
		},
	});
});
