import type { ScheduleCard } from "../Schedule/scheduleCards";
import { getVisitToShow } from "./getVisitToShow";

const createVisitCard = (id: string, hour: number, state: Partial<ScheduleCard> = {}) =>
	({
		id,
		typename: "visit",
		isMine: true,
		startAtDate: new Date(2027, 0, 4, hour),
		...state,
	}) as ScheduleCard;
const anytime = { allDay: true };
const hasRunningTimer = true;
const isComplete = true;

test.each([
	[
		"leads to the first visit",
		[createVisitCard("b", 10), createVisitCard("a", 8)],
		"a",
		"viewFirstVisit",
	],
	[
		"leads to the visit that a colleague has started",
		[createVisitCard("a", 8), createVisitCard("b", 10, { hasRunningTimer })],
		"b",
		"completeVisit",
	],
	[
		"leads to the next visit while a colleague's timer still runs on the completed one",
		[createVisitCard("a", 8, { hasRunningTimer, isComplete }), createVisitCard("b", 10)],
		"b",
		"viewNextVisit",
	],
	[
		"leads along the route until the visit with a time is near",
		[
			createVisitCard("at 15", 15),
			createVisitCard("lawn 1", 0, { ...anytime, isComplete }),
			createVisitCard("lawn 2", 0, anytime),
		],
		"lawn 2",
		"viewNextVisit",
	],
])("the clock-in card %s", (_, cards, id, label) => {
	expect(getVisitToShow(cards, new Date(2027, 0, 4, 7))).toEqual({ id, label });
});
