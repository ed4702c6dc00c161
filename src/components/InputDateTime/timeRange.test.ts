import {
	type ChosenSchedule,
	changesForNewDay,
	changeTimes,
	readChosenSchedule,
	toSchedulePoints,
} from "./schedulePoints";
import { calculateNewTimes, isNotNewValidStartTime, noTimes, shouldShowDates } from "./timeRange";

const timeZone = "America/Denver";
/** Local time in Denver, in June 2026. */
const at = (day: number, hour: number) => new Date(Date.UTC(2026, 5, day, hour + 6));
const day = (date: number) => new Date(2026, 5, date);
const of = (startTime?: Date, endTime?: Date) => ({ startTime, endTime });

test.each([
	["a first start brings an end", { ...of(at(3, 9)) }, of(at(8, 9), at(8, 10))],
	[
		"a moved start takes the end along",
		{ ...of(at(8, 14), at(8, 10)), previousStartTime: at(8, 9) },
		of(at(8, 14), at(8, 15)),
	],
	[
		"a picked end stays",
		{ ...of(at(8, 14), at(8, 16)), previousStartTime: at(8, 8), pickedEnd: at(8, 16) },
		of(at(8, 14), at(8, 16)),
	],
	[
		"also one after midnight",
		{ ...of(at(8, 20), at(9, 2)), previousStartTime: at(8, 22), pickedEnd: at(9, 2) },
		of(at(8, 20), at(9, 2)),
	],
	[
		"unless the start is moved behind it",
		{ ...of(at(8, 17), at(8, 16)), previousStartTime: at(8, 14), pickedEnd: at(8, 16) },
		of(at(8, 17), at(8, 19)),
	],
	[
		"and is back once the start is before it again",
		{ ...of(at(8, 14), at(8, 19)), previousStartTime: at(8, 17), pickedEnd: at(8, 16) },
		of(at(8, 14), at(8, 16)),
	],
	[
		"or to another day",
		{ ...of(at(5, 17), at(6, 1)), previousStartTime: at(5, 17), pickedEnd: at(5, 16) },
		{ ...of(at(8, 17), at(9, 1)), pickedEnd: at(8, 16) },
	],
	["an end before its start is the next day's", of(at(8, 22), at(8, 2)), of(at(8, 22), at(9, 2))],
	[
		"another day takes a night along",
		{ ...of(at(3, 22), at(4, 2)), previousStartTime: at(3, 22) },
		of(at(8, 22), at(9, 2)),
	],
	[
		"another hour on the last of several days leaves the day alone",
		{ ...of(at(8, 8), at(8, 16)), lastDay: day(11) },
		of(at(8, 8), at(11, 16)),
	],
	[
		"nor does one on the first day move the last",
		{ ...of(at(8, 20), at(11, 17)), previousStartTime: at(8, 8) },
		of(at(8, 20), at(11, 17)),
	],
	[
		"another day takes all of them along",
		{ ...of(at(5, 8), at(8, 17)), previousStartTime: at(5, 8) },
		of(at(8, 8), at(11, 17)),
	],
	["a cleared end stays away", { ...of(at(8, 9)), clear: true }, of(at(8, 9))],
	["also when the start moves", { ...of(at(8, 14)), previousStartTime: at(8, 9) }, of(at(8, 14))],
])("%s", (_, times, expected) => {
	expect(calculateNewTimes({ dateReference: day(8), timeZone, ...times })).toMatchObject(expected);
});

test("a night on which clocks change ends at the same hour as the others", () => {
	// From 22:00 to 6:00 of a Saturday in March, moved by a week to the one on which clocks go forward.
	const [start, end] = [new Date("2027-03-07T05:00Z"), new Date("2027-03-07T13:00Z")];
	expect(
		calculateNewTimes({
			dateReference: new Date(2027, 2, 13),
			timeZone,
			startTime: start,
			endTime: end,
			previousStartTime: start,
		}),
	).toEqual(of(new Date("2027-03-14T05:00Z"), new Date("2027-03-14T12:00Z")));
});

test("late evening in Denver is still that day, whatever day the phone has", () => {
	const startTime = at(8, 23);
	const same = { selectedStartTime: startTime, startTime, timeZone };
	expect(isNotNewValidStartTime({ ...same, dateReference: day(8) })).toBe(true);
	expect(isNotNewValidStartTime({ ...same, dateReference: day(9) })).toBe(false);
	expect(shouldShowDates(day(8), startTime, startTime, timeZone)).toBe(false);
	expect(shouldShowDates(day(8), startTime, at(9, 1), timeZone)).toBe(true);
	expect(shouldShowDates(day(9), startTime, startTime, timeZone)).toBe(true);
});

test.each([
	["without its times", false, of(at(8, 8), at(10, 16)), noTimes, ["2026-06-08", "2026-06-10"]],
	[
		"with times",
		true,
		of(at(8, 0), at(11, 0)),
		of(at(8, 8), at(8, 9)),
		["2026-06-08", "2026-06-10"],
	],
	["a night takes one day", false, of(at(8, 22), at(9, 2)), noTimes, ["2026-06-08", undefined]],
])("a visit over several days keeps them: %s", (_, allDay, stored, times, days) => {
	const [startAt, endAt] = [stored.startTime?.toISOString(), stored.endTime?.toISOString()];
	const schedule = readChosenSchedule({ startAt, endAt, allDay }, timeZone);
	const points = toSchedulePoints(changeTimes(schedule, times, timeZone), timeZone);
	expect([points.startAt?.date, points.endAt?.date]).toEqual(days);
});

test("an all-day visit of several days takes one once its day was cleared", () => {
	const [startAt, endAt] = [at(8, 0), at(11, 0)].map((time) => time.toISOString());
	const stored = readChosenSchedule({ startAt, endAt, allDay: true }, timeZone);
	const lastDay = (schedule: ChosenSchedule) => toSchedulePoints(schedule, timeZone).endAt?.date;
	expect(lastDay({ ...stored, ...changesForNewDay(day(15)) })).toBe("2026-06-17");
	expect(
		lastDay({ ...stored, ...changesForNewDay(undefined), ...changesForNewDay(day(8)) }),
	).toBeUndefined();
});
