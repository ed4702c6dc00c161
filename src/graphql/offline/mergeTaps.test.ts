import { clockedInSince, mergeTaps } from "./mergeTaps";

const hour = (hours: number, seconds = 0) =>
	new Date(Date.UTC(2026, 4, 4, 0, 0, hours * 3600 + seconds) + 123);
const entry = (from: Date, to: Date, visitId?: string) => ({
	id: `${+from}`,
	startAt: from.toISOString(),
	endAt: to.toISOString(),
	finalDuration: Math.floor((+to - +from) / 1000),
	ticking: false,
	approved: false,
	visit: visitId ? { id: visitId } : null,
});
const general = entry(hour(7, 5), hour(8, 10));

test.each([
	["time outside visits before it", [general, entry(hour(8, 10), hour(9), "a")], true],
	[
		"a visit, a clock-in, the next visit",
		[entry(hour(6), hour(7, 5), "a"), general, entry(hour(8, 10), hour(9), "b")],
		true,
	],
	["a second or two between them", [general, entry(hour(8, 12), hour(9), "a")], true],
	["a clock-out before it", [general, entry(hour(8, 30), hour(9), "a")], false],
	[
		"hours that another phone is adding",
		[entry(hour(8), hour(8)), entry(hour(8), hour(9), "a")],
		false,
	],
	["visits alone", [entry(hour(7), hour(8), "a"), entry(hour(8), hour(9), "b")], false],
	[
		"hours that were shortened after the phone had seen the visit begin",
		[general, entry(hour(8, 30), hour(9), "a")],
		true,
		+hour(8, 30),
	],
	[
		"a clock-out after the last clock that the phone has seen",
		[general, entry(hour(8, 30), hour(9), "a")],
		false,
		+hour(7, 5),
	],
	[
		"hours that somebody has entered",
		[
			{ ...general, startAt: "2026-05-04T07:30:00.000Z", endAt: null, finalDuration: 3600 },
			entry(hour(8, 10), hour(9), "a"),
		],
		false,
	],
	[
		"a clock-out on this phone, and the hours before it were lengthened since",
		[general, entry(hour(8, 10), hour(9), "a")],
		false,
		0,
		+hour(7, 50),
	],
])(
	"whether somebody is clocked in behind a visit: %s",
	(_, entries, isClockedIn, asOf = 0, out = 0) => {
		expect(clockedInSince(+hour(9), mergeTaps(entries), asOf, out) > 0).toBe(isClockedIn);
	},
);
