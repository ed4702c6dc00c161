import { getPosition, isOnDay, ScheduledItemViewModel, stackItems } from "./itemViewModel";
import type { ScheduledItem } from "./toScheduledItem";

const day = new Date(2026, 4, 14);

/** "9:00-10:30", with a day before or after as in "-1 22:00-24:30". */
function item(times: string, title = ""): ScheduledItem {
	const [, shift = "0", h1, m1, h2, m2] =
		/^(?:([+-]\d) )?(\d+):(\d+)-(\d+):(\d+)$/.exec(times) ?? [];
	const at = (h = "", m = "") => new Date(2026, 4, 14 + Number(shift), Number(h), Number(m));
	return { id: title, title, startAtDate: at(h1, m1), endAtDate: at(h2, m2) } as ScheduledItem;
}

function getPositions(items: ScheduledItem[]) {
	const models = items.map((one) => new ScheduledItemViewModel(one, day));
	stackItems(models);
	return models.map((model) => ({ title: model.title, ...getPosition(model) }));
}

test.each([
	["9:00-9:05", 925, 25],
	["9:00-8:00", 925, 25],
	["0:00-1:30", 25, 150],
	// The rest of yesterday's work may be shorter than the minimum.
	["-1 22:00-24:05", 25, 8],
	["22:00-26:00", 2225, 198],
	["23:50-23:55", 2408, 25],
])("%s lies %i from the top and is %i high", (times, top, height) => {
	expect(getPositions([item(times)])).toMatchObject([{ top, height, width: 100, left: 0 }]);
});

test.each([
	["9:00-24:00", true],
	["-1 9:00-24:00", false],
	["-1 22:00-24:01", true],
	["-2 9:00-90:00", true],
	["+1 0:00-1:00", false],
	["9:00-8:00", true],
])("%s is on the day: %s", (times, expected) => {
	expect(isOnDay(item(times), day)).toBe(expected);
});

test("overlapping appointments share the width, and a column that is free again is reused", () => {
	const items = [
		item("12:00-13:00", "D"),
		item("10:00-12:00", "C"),
		item("9:00-10:00", "B"),
		item("9:00-11:00", "A"),
	];
	expect(getPositions(items).map(({ title, width, left }) => [title, width, left])).toEqual([
		["A", 50, 0],
		["B", 50, 50],
		["C", 50, 50],
		["D", 100, 0],
	]);
});

test("of hundreds at the same time each of the first 64 has a place of its own", () => {
	const positions = getPositions(
		Array.from({ length: 70 }, (_, i) => item("9:00-10:00", String(i))),
	);
	expect(new Set(positions.map(({ left }) => left)).size).toBe(65);
	expect(positions.every(({ left, width }) => left + width <= 100)).toBe(true);
});
