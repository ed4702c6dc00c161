import { act, renderHook } from "@testing-library/react-native";
import { useMinutesStopwatch, useSecondsStopwatch } from ".";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test("counts whole units from a date that can be changed, also to a future one", () => {
	const { result, unmount } = renderHook(() => ({
		...useSecondsStopwatch(),
		minutes: useMinutesStopwatch({ interval: 30_000 }).minutes,
	}));
	pass(59_000);
	expect(result.current).toMatchObject({ seconds: 59, minutes: 0 });
	pass(1000);
	expect(result.current).toMatchObject({ seconds: 60, minutes: 1 });

	act(() => result.current.setReferenceDate(new Date(Date.now() + 5500)));
	// The old value stays until the next tick.
	expect(result.current.seconds).toBe(60);
	pass(1000);
	expect(result.current.seconds).toBe(-4);
	unmount();
	expect(jest.getTimerCount()).toBe(0);
});
