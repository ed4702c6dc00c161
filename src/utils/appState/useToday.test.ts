/*
 * Runs `useToday` across two midnights on a fake clock, since its timer must be set anew after
 * each day.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useToday } from ".";

afterEach(() => jest.useRealTimers());

test("a new day begins at each midnight while the app stays open", () => {
	// Months count from 0, so this is 14 May, 30 seconds before midnight.
	jest.useFakeTimers({ now: new Date(2026, 4, 14, 23, 59, 30) });
	const { result } = renderHook(useToday);
	expect(result.current).toEqual(new Date(2026, 4, 14));
	act(() => jest.advanceTimersByTime(31_000));
	expect(result.current).toEqual(new Date(2026, 4, 15));
	act(() => jest.advanceTimersByTime(24 * 3_600_000));
	expect(result.current).toEqual(new Date(2026, 4, 16));
});
