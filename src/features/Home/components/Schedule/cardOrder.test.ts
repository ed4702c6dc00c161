import { getIndexOfNextActiveCard, sortCards } from "./cardOrder";
import type { ScheduleCard } from "./scheduleCards";

const timeAt = (hour: number) => new Date(2026, 4, 12, hour);
const createCard = (id: string, fields: Partial<ScheduleCard> = {}): ScheduleCard => ({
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
		createCard("b-anytime", { allDay: true, startAtDate: timeAt(0) }),
		createCard("at 14", { startAtDate: timeAt(14) }),
		createCard("a-anytime", { allDay: true, startAtDate: timeAt(0) }),
		createCard("at 9", { startAtDate: timeAt(9) }),
		createCard("first-anytime", {
			allDay: true,
			startAtDate: timeAt(0),
			overrideOrder: 1,
			title: "z",
		}),
		createCard("done at 16", { startAtDate: timeAt(16), isComplete: true }),
		createCard("at 11", { startAtDate: timeAt(11) }),
	];
	const sortedIds = [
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
		expect(sortCards(cards).map(({ id }) => id)).toEqual(sortedIds);
		cards.push(cards.shift() as ScheduleCard);
	}
});

const completed = { isComplete: true };
const routeCards = [1, 2].map((overrideOrder) =>
	createCard(`stop ${overrideOrder}`, { allDay: true, startAtDate: timeAt(0), overrideOrder }),
);
test.each([
	["nothing", [], 0],
	["all done", [createCard("a", completed), createCard("b", completed)], 0],
	["the first that is open", [createCard("a", completed), createCard("b"), createCard("c")], 1],
	[
		"the own clock, even on a visit that is done",
		[createCard("a", { ...completed, ...timer("me") }), createCard("b")],
		0,
	],
	[
		"no matter whose clock runs elsewhere",
		[createCard("a", completed), createCard("b"), createCard("c", timer("you"))],
		1,
	],
	[
		"the route, hours before a set time",
		[createCard("at 15", { startAtDate: timeAt(15) }), ...routeCards],
		1,
	],
	["a set time that is near", [createCard("at 9", { startAtDate: timeAt(9) }), ...routeCards], 0],
	[
		"a set time, once the route is done",
		[
			...routeCards.map((stop) => ({ ...stop, ...completed })),
			createCard("at 15", { startAtDate: timeAt(15) }),
		],
		2,
	],
])("the next card: %s", (_, cards, index) => {
	expect(getIndexOfNextActiveCard(cards, "me", new Date(2026, 4, 12, 8, 30))).toBe(index);
});
