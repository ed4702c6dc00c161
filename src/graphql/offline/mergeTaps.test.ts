import { clockedInSince, mergeTaps } from "./mergeTaps";

const timeAt = (hours: number, seconds = 0) =>
	new Date(Date.UTC(2026, 4, 4, 0, 0, hours * 3600 + seconds) + 123);
const createEntry = (start: Date, end: Date, visitId?: string) => ({
	id: `${+start}`,
	startAt: start.toISOString(),
	endAt: end.toISOString(),
	finalDuration: Math.floor((+end - +start) / 1000),
	ticking: false,
	approved: false,
	visit: visitId ? { id: visitId } : null,
});
const timeOutsideVisits = createEntry(timeAt(7, 5), timeAt(8, 10));

test.each([
	[
		"time outside visits before it",
		[timeOutsideVisits, createEntry(timeAt(8, 10), timeAt(9), "a")],
		true,
	],
	[
		"a visit, a clock-in, the next visit",
		[
			createEntry(timeAt(6), timeAt(7, 5), "a"),
			timeOutsideVisits,
			createEntry(timeAt(8, 10), timeAt(9), "b"),
		],
		true,
	],
	[
		"a second or two between them",
		[timeOutsideVisits, createEntry(timeAt(8, 12), timeAt(9), "a")],
		true,
	],
	["a clock-out before it", [timeOutsideVisits, createEntry(timeAt(8, 30), timeAt(9), "a")], false],
	[
		"hours that another phone is adding",
		[createEntry(timeAt(8), timeAt(8)), createEntry(timeAt(8), timeAt(9), "a")],
		false,
	],
	[
		"visits alone",
		[createEntry(timeAt(7), timeAt(8), "a"), createEntry(timeAt(8), timeAt(9), "b")],
		false,
	],
	[
		"hours that were shortened after the phone had seen the visit begin",
		[timeOutsideVisits, createEntry(timeAt(8, 30), timeAt(9), "a")],
		true,
		+timeAt(8, 30),
	],
	[
		"a clock-out after the last time at which the phone knew of the clock-in",
		[timeOutsideVisits, createEntry(timeAt(8, 30), timeAt(9), "a")],
		false,
		+timeAt(7, 5),
	],
	[
		"hours that somebody has entered",
		[
			{
				...timeOutsideVisits,
				startAt: "2026-05-04T07:30:00.000Z",
				endAt: null,
				finalDuration: 3600,
			},
			createEntry(timeAt(8, 10), timeAt(9), "a"),
		],
		false,
	],
	[
		"a clock-out on this phone, and the hours before it were lengthened since",
		[timeOutsideVisits, createEntry(timeAt(8, 10), timeAt(9), "a")],
		false,
		0,
		+timeAt(7, 50),
	],
])(
	"whether somebody is clocked in behind a visit: %s",
	(_, entries, isClockedIn, knownClockInAt = 0, clockedOutAt = 0) => {
		const spans = mergeTaps(entries);
		const clockedInAt = clockedInSince(+timeAt(9), spans, { knownClockInAt, clockedOutAt });
		expect(clockedInAt > 0).toBe(isClockedIn);
	},
);
