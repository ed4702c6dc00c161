import { computeAnytimeTitles, computeScheduleColumnTitles } from "./titles";
import type { ScheduledItem } from "./toScheduledItem";

const at = (street: string | null, name: string | null = null) =>
	({ property: { name, address: { street } } }) as Pick<ScheduledItem, "property">;
const mow = { title: "Mow", isDefaultTitle: false, clientName: "Ann" };
const unnamed = { title: "Ann - Lawn", isDefaultTitle: true, clientName: "Ann" };

test.each<[string, Parameters<typeof computeAnytimeTitles>[0], (string | undefined)[], string[]]>([
	["own title", { ...mow, ...at("1 Elm") }, ["Mow", "Ann"], ["Mow", "Ann", "1 Elm"]],
	["an empty one", { ...mow, title: "", ...at("1 Elm") }, ["", "Ann"], ["", "Ann", "1 Elm"]],
	["the job's", { ...unnamed, jobTitle: "Lawn", ...at(null) }, ["Lawn", "Ann"], ["Lawn", "", ""]],
	[
		"the client's name",
		{ ...unnamed, jobTitle: "", ...at("1 Elm", "Cottage") },
		["Ann", "1 Elm"],
		["Ann", "Cottage • 1 Elm", ""],
	],
])("%s", (_, item, anytime, column) => {
	const short = computeAnytimeTitles(item);
	expect([short.primaryTitle, short.secondaryTitle]).toEqual(anytime);
	expect(Object.values(computeScheduleColumnTitles({ scheduledItem: item }))).toEqual(column);
});
