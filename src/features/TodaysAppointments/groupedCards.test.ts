import type { TodaysAppointmentItem } from "./appointment";
import { type AppointmentStatus, appointmentStatus, type TickingTimer } from "./appointmentStatus";
import { calculateGroupedCards } from "./groupedCards";

const at = (hour: number, minute = 0) => (hour * 60 + minute) * 60;
const dana = { id: 7, name: "Dana" };
const ben = { id: 3, name: "Ben" };

const appointment = (changes: Partial<TodaysAppointmentItem> = {}): TodaysAppointmentItem => ({
	id: 1,
	type: "visit",
	title: "Lawn",
	startAt: at(9),
	endAt: at(10),
	completed: false,
	allDay: false,
	assignedTo: [dana],
	clientName: "",
	overrideOrder: 2 ** 31,
	routingOrder: 2 ** 31,
	...changes,
});
const timer = (startAt: number, user = dana.id, visit = 1): TickingTimer => ({
	startAt,
	user,
	visit: { id: visit },
});

test.each<[string, number, Partial<TodaysAppointmentItem>, TickingTimer[], AppointmentStatus]>([
	["a minute before it starts", at(8, 59), {}, [], "statusPending"],
	["within its time", at(9, 30), {}, [], "statusActive"],
	["at its very end", at(10), {}, [], "statusPendingLate"],
	["begun early", at(8, 30), {}, [timer(at(8))], "statusActive"],
	["still running after its end", at(10, 5), {}, [timer(at(9, 10))], "statusActiveLate"],
	[
		"completed, with a clock still on",
		at(10, 5),
		{ completed: true },
		[timer(1)],
		"statusComplete",
	],
	["at any time of the day", at(12), { allDay: true, endAt: at(24) }, [], "statusPending"],
	["with a clock ahead of the phone's", at(8), {}, [timer(at(8, 1))], "statusPending"],
	[
		"an assessment with a running visit's number",
		at(8),
		{ type: "assessment" },
		[timer(1)],
		"statusPending",
	],
])("%s", (_, now, changes, timers, status) => {
	expect(appointmentStatus(now, appointment(changes), timers)).toBe(status);
});

const done = { completed: true };
const later = { startAt: at(14), endAt: at(15) };
test.each([
	["nothing has begun", [later], ["dayNotStarted", "visit 1"], [0, 0, 1]],
	["one is under way", [{}], ["emptyComplete", "visit 1", "emptyPending"], [0, 1, 2]],
	["all is done", [done, done], ["visit 1", "visit 2", "dayIsCompleted"], [0, 2, 2]],
	["between two", [done, later], ["visit 1", "emptyActive", "visit 2"], [0, 1, 2]],
	["all kinds", [later, {}, done], ["visit 3", "visit 2", "visit 1"], [0, 1, 2]],
])("a row when %s", (_, changes, ids, [complete, active, pending]) => {
	const visits = changes.map((change, index) => appointment({ ...change, id: index + 1 }));
	const [row] = calculateGroupedCards(at(9, 30), visits, []);
	expect(row?.cards.map(({ id }) => id)).toEqual(ids);
	expect(row?.firstIndexes).toEqual({ complete, active, pending });
});

test("shared work is in both members' rows, and unassigned work in the last one", () => {
	const rows = calculateGroupedCards(
		at(9, 30),
		[
			appointment({ id: 1, assignedTo: [] }),
			appointment({ id: 2, assignedTo: [dana, ben] }),
			appointment({ id: 3, assignedTo: [ben], startAt: at(9, 15) }),
			appointment({ id: 4, assignedTo: [ben], startAt: at(7), endAt: at(8) }),
		],
		[timer(at(9), dana.id, 2), timer(at(9), ben.id, 3)],
	);
	expect(rows.map(({ person }) => person.name)).toEqual(["Ben", "Dana", ""]);
	const shown = rows.map(({ cards }) =>
		cards.flatMap((card) =>
			card.type === "appointment" ? [[card.appointment.id, card.timer?.user]] : [],
		),
	);
	// The member's own timer comes before a colleague's.
	expect(shown).toEqual([
		[
			[3, ben.id],
			[2, undefined],
			[4, undefined],
		],
		[[2, dana.id]],
		[[1, undefined]],
	]);
});
