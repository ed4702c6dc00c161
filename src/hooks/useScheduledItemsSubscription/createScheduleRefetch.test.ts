import { createScheduleRefetch } from "./createScheduleRefetch";

const INTERVAL_MS = 10_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function follow() {
	const fetches: number[] = [];
	const start = Date.now();
	const schedule = createScheduleRefetch(async () => {
		fetches.push(Date.now() - start);
		await new Promise((resolve) => setTimeout(resolve, 500));
	});
	const change = () => schedule.refetchThrottled(schedule.refetch, INTERVAL_MS);
	return { fetches, change, schedule, pass: (time: number) => jest.advanceTimersByTimeAsync(time) };
}

test("of many changes the first triggers a fetch at once, and the last one is always fetched", async () => {
	const { fetches, change, pass } = follow();
	for (let at = 0; at < 10; at++) {
		change();
		// The second change comes during the first fetch, whose answer may not include it.
		await pass(at ? 700 : 200);
	}
	await pass(60_000);
	expect(fetches).toEqual([0, INTERVAL_MS]);
});

test("a fetch without an answer doesn't hold back later changes", async () => {
	const fetches: number[] = [];
	const start = Date.now();
	const { refetchThrottled, refetch } = createScheduleRefetch(() => {
		fetches.push(Date.now() - start);
		return new Promise(() => undefined);
	});
	refetchThrottled(refetch, 0);
	await jest.advanceTimersByTimeAsync(1000);
	refetchThrottled(refetch, 0);
	await jest.advanceTimersByTimeAsync(60_000);
	expect(fetches).toEqual([0, 5000]);
});

test("returning to the screen fetches missed changes at once, and ends the pause for the next change", async () => {
	const { fetches, change, schedule, pass } = follow();
	change();
	await pass(1000);
	change();
	await pass(1000);
	schedule.refetchMissedChanges();
	await pass(1000);
	change();
	await pass(60_000);
	expect(fetches).toEqual([0, 2000, 3000]);
});
