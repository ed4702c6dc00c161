import { act, renderHook } from "@testing-library/react-native";
import type { Pin } from "./types";
import { usePinsInGroups } from "./usePinsInGroups";

const pinsOf = (day: string, count: number) =>
	Array.from({ length: count }, (_, at) => ({ key: `${day} ${at}` }) as Pin);

test("hundreds of pins are added group by group, also after a change of the day", () => {
	jest.useFakeTimers();
	const monday = pinsOf("Monday", 50);
	const { result, rerender } = renderHook(usePinsInGroups, { initialProps: monday });
	expect(result.current).toHaveLength(20);
	for (let turn = 0; turn < 2; turn++) act(() => jest.advanceTimersByTime(100));
	expect(result.current).toEqual(monday);

	rerender([...monday.slice(0, 5), ...pinsOf("Tuesday", 50)]);
	expect(result.current).toHaveLength(25);
	for (let turn = 0; turn < 2; turn++) act(() => jest.advanceTimersByTime(100));
	expect(result.current).toHaveLength(55);
});
