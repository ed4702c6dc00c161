import { scheduleOf } from "./schedule";

const timezone = "America/Denver";
const visit = (date: string, from: string, to: string) => {
	const { startAt, endAt } = scheduleOf({
		startAt: { date, time: from, timezone },
		endAt: { date, time: to, timezone },
	});
	return [startAt, (Date.parse(endAt) - Date.parse(startAt)) / 60_000];
};

it("schedules a visit in the hour that is skipped when the clocks go forward", () => {
	expect(visit("2027-03-14", "02:30", "03:00")).toEqual(["2027-03-14T09:30:00.000Z", 30]);
	expect(() => visit("2027-03-14", "09:00", "08:00")).toThrow();
});
