import { useFocusEffect } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react-native";
import { useEffect } from "react";
import { BackHandler } from "react-native";
import { useHardwareBackButton } from ".";

jest.mock("@react-navigation/native", () => ({
	...jest.requireActual("@react-navigation/native"),
	useFocusEffect: jest.fn(),
}));
jest.mocked(useFocusEffect).mockImplementation((effect) => useEffect(effect, [effect]));

/** As on Android, the latest listener is called first. */
const listeners: (() => unknown)[] = [];
jest.spyOn(BackHandler, "addEventListener").mockImplementation((type, listener) => {
	const press = () => listener({ type, timeStamp: 0 });
	listeners.push(press);
	return { remove: () => void listeners.splice(listeners.indexOf(press), 1) };
});
const pressBack = () => act(() => void listeners.findLast((listener) => listener()));

it("leaves the button to a sheet above the screen, however often the screen re-renders", () => {
	const [first, second] = [jest.fn(), jest.fn()];
	const { rerender } = renderHook(useHardwareBackButton, { initialProps: first });
	const closeSheet = jest.fn(() => true);
	const sheet = BackHandler.addEventListener("hardwareBackPress", closeSheet);
	rerender(second);
	pressBack();
	expect(closeSheet).toHaveBeenCalledTimes(1);
	expect(second).not.toHaveBeenCalled();
	sheet.remove();
	pressBack();
	expect(second).toHaveBeenCalledTimes(1);
	expect(first).not.toHaveBeenCalled();
});
