import { getIndexOfNextActiveCard, sortCards } from "./cardOrder";
import type { ScheduleCard } from "./scheduleCards";

const at = (hour: number) => new Date(2026, 4, 12, hour);
const card = (id: string, fields: Partial<ScheduleCard> = {}): ScheduleCard => ({
	id,
	typename: "visit",
	appointmentId: id,
	allDay: false,
	isComplete: false,
	title: id,
	isDefaultTitle: false,
	overrideOrder: null,
	initialsOfAssignees: [],
	namesOfAssignees: [],
	isMine: true,
	isLate: false,
	incompleteJobFormsCount: 0,
	...fields,
});
const timer = (userId: string) => ({
	timer: { id: "t", startAt: "", ticking: true, visitDurationTotal: 0, user: { id: userId } },
});

test("completed appointments come first, then the others by time, then those without a time", () => {
	const cards = [
		card("b-anytime", { allDay: true, startAtDate: at(0) }),
		card("at 14", { startAtDate: at(14) }),
		card("a-anytime", { allDay: true, startAtDate: at(0) }),
		card("at 9", { startAtDate: at(9) }),
		card("first-anytime", { allDay: true, startAtDate: at(0), overrideOrder: 1, title: "z" }),
		card("done at 16", { startAtDate: at(16), isComplete: true }),
		card("at 11", { startAtDate: at(11) }),
	];
	const sorted = [
		"done at 16",
		"at 9",
		"at 11",
		"at 14",
		"first-anytime",
		"a-anytime",
		"b-anytime",
	];
	// In whatever order the service returns them.
	for (let rotation = 0; rotation < cards.length; rotation++) {
		expect(sortCards(cards).map(({ id }) => id)).toEqual(sorted);
		cards.push(cards.shift() as ScheduleCard);
	}
});

const done = { isComplete: true };
const route = [1, 2].map((overrideOrder) =>
	card(`stop ${overrideOrder}`, { allDay: true, startAtDate: at(0), overrideOrder }),
);
test.each([
	["nothing", [], 0],
	["all done", [card("a", done), card("b", done)], 0],
	["the first that is open", [card("a", done), card("b"), card("c")], 1],
	[
		"the own clock, even on a visit that is done",
		[card("a", { ...done, ...timer("me") }), card("b")],
		0,
	],
	[
		"no matter whose clock runs elsewhere",
		[card("a", done), card("b"), card("c", timer("you"))],
		1,
	],
	["the route, hours before a set time", [card("at 15", { startAtDate: at(15) }), ...route], 1],
	["a set time that is near", [card("at 9", { startAtDate: at(9) }), ...route], 0],
	[
		"a set time, once the route is done",
		[...route.map((stop) => ({ ...stop, ...done })), card("at 15", { startAtDate: at(15) })],
		2,
	],
])("the next card: %s", (_, cards, index) => {
	expect(getIndexOfNextActiveCard(cards, "me", new Date(2026, 4, 12, 8, 30))).toBe(index);
});
