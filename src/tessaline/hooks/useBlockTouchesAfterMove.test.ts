import { renderHook } from "@testing-library/react-native";
import { useBlockTouchesAfterMove } from "./useBlockTouchesAfterMove";

test.each([
	["another button in its place", ["Resend"], ["Generate Invoice"], true],
	["a row above the others", ["ann", "bob"], ["dan", "ann", "bob"], true],
	["a row that is gone", ["ann", "bob"], ["bob"], true],
	["more rows at the end", ["ann"], ["ann", "bob"], false],
	["the first rows", [], ["ann"], false],
])(
	"a touch on its way to what stood there before reaches nothing: %s",
	(_, before, after, isTaken) => {
		let now = 10_000;
		jest.spyOn(performance, "now").mockImplementation(() => now);
		const { result, rerender } = renderHook(useBlockTouchesAfterMove, {
			initialProps: before as string[],
		});
		const takes = () => result.current.onStartShouldSetResponderCapture();
		expect(takes()).toBe(false);
		rerender(after);
		now += 200;
		rerender([...after]);
		expect(takes()).toBe(isTaken);
		now += 300;
		expect(takes()).toBe(false);
	},
);
