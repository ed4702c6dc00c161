import { renderHook } from "@testing-library/react-native";
import { useThrottledPress } from ".";

test("a button that has just changed into its opposite ignores a tap that was already on its way", () => {
	let now = 10_000;
	jest.spyOn(performance, "now").mockImplementation(() => now);
	const pressed = jest.fn();
	const { result, rerender } = renderHook(
		({ face }: { face: string }) => useThrottledPress(() => pressed(face), { buttonState: face }),
		{ initialProps: { face: "Clock In" } },
	);
	rerender({ face: "Clock Out" });
	now += 100;
	result.current();
	expect(pressed).not.toHaveBeenCalled();
	now += 500;
	result.current();
	result.current();
	expect(pressed.mock.calls).toEqual([["Clock Out"]]);
});
