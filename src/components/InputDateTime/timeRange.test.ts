import { calculateNewTimes, isNotNewValidStartTime, shouldShowDates } from "./timeRange";

const timeZone = "America/Denver";
/** By Denver's clock in June 2026. */
const at = (day: number, hour: number) => new Date(Date.UTC(2026, 5, day, hour + 6));
const day = (date: number) => new Date(2026, 5, date);
const of = (startTime?: Date, endTime?: Date) => ({ startTime, endTime });

test.each([
	["a first start brings an end", { ...of(at(3, 9)) }, of(at(8, 9), at(8, 10))],
	[
		"a moved start takes the end along",
		{ ...of(at(8, 14), at(8, 10)), movedFrom: at(8, 9) },
		of(at(8, 14), at(8, 15)),
	],
	["an end before its start is the next day's", of(at(8, 22), at(8, 2)), of(at(8, 22), at(9, 2))],
	[
		"another day takes a night along",
		{ ...of(at(3, 22), at(4, 2)), movedFrom: at(3, 22) },
		of(at(8, 22), at(9, 2)),
	],
	["a cleared end stays away", { ...of(at(8, 9)), clear: true }, of(at(8, 9))],
	["also when the start moves", { ...of(at(8, 14)), movedFrom: at(8, 9) }, of(at(8, 14))],
])("%s", (_, times, expected) => {
	expect(calculateNewTimes({ dateReference: day(8), timeZone, ...times })).toEqual(expected);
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
