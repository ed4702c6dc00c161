import { handleScheduleViewRefresh } from "./scheduleRefresh";

const range = {
	startAt: new Date("2024-05-10T00:00:00Z"),
	endAt: new Date("2024-05-10T23:59:59Z"),
};

test.each([
	["2024-05-10T23:59:59Z", "2024-05-11T10:00:00Z", true],
	["2024-05-09T08:00:00Z", "2024-05-10T00:00:00Z", true],
	["2024-05-09T08:00:00Z", "2024-05-09T23:00:00Z", false],
	["2024-05-08T08:00:00Z", null, true],
	["2024-05-11T08:00:00Z", null, false],
	[null, null, false],
])("a change from %s to %s affects the day: %s", (startAt, endAt, expected) => {
	const refetch = jest.fn();
	const change = { startAt, endAt, includesUnscheduled: true };
	handleScheduleViewRefresh({ ...range, refetch, subscriptionDidChangePayload: change });
	expect(refetch).toHaveBeenCalledTimes(expected ? 1 : 0);
});

test("work without a day affects only screens that show such work", () => {
	const refetch = jest.fn();
	const unscheduled = { startAt: null, endAt: null, includesUnscheduled: true };
	for (const [showUnscheduled, subscriptionDidChangePayload] of [
		[true, unscheduled],
		[true, undefined],
		[false, unscheduled],
	] as const)
		handleScheduleViewRefresh({ ...range, refetch, showUnscheduled, subscriptionDidChangePayload });
	expect(refetch).toHaveBeenCalledTimes(1);
});
