import { scheduleOf } from "./schedule";

const timezone = "America/Denver";
/** The start of a visit with these local times, and its length in minutes. */
const startAndLengthOf = (date: string, startTime: string, endTime: string) => {
	const { startAt, endAt } = scheduleOf({
		startAt: { date, time: startTime, timezone },
		endAt: { date, time: endTime, timezone },
	});
	return [startAt, (Date.parse(endAt) - Date.parse(startAt)) / 60_000];
};

it("schedules a visit in the hour that is skipped when the clocks go forward", () => {
	expect(startAndLengthOf("2027-03-14", "02:30", "03:00")).toEqual([
		"2027-03-14T09:30:00.000Z",
		30,
	]);
	expect(() => startAndLengthOf("2027-03-14", "09:00", "08:00")).toThrow();
});
