import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Sheet } from "../platform/Sheet";
import type { SheetHandle } from "../platform/Sheet.types";
import { configureToast, showToast } from "./showToast";
import { Toast } from "./Toast";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const fade = 500;

test.each([
	["Signed", 5000],
	["x".repeat(40), 8000],
	["x".repeat(80), 10_000],
])("%s stays for %d ms", (message, duration) => {
	render(<Toast />);
	act(() => showToast({ message }));
	pass(duration - 1);
	expect(screen.getByText(message)).toBeTruthy();
	pass(fade);
	expect(screen.queryByText(message)).toBeNull();
});

test("the next toast replaces the last one, and has its full duration", () => {
	render(<Toast />);
	act(() => showToast({ message: "First" }));
	pass(4000);
	act(() => showToast({ message: "Second" }));
	pass(4000);
	expect(screen.queryByText("First")).toBeNull();
	expect(screen.getByText("Second")).toBeTruthy();
});

test("a toast with a button stays long enough to be pressed, and goes with the press", () => {
	const onPress = jest.fn();
	render(<Toast />);
	act(() => showToast({ message: "Made", action: { label: "View", onPress } }));
	pass(9000);
	fireEvent.press(screen.getByRole("button", { name: "View" }));
	pass(fade);
	expect(onPress).toHaveBeenCalledTimes(1);
	expect(screen.queryByText("Made")).toBeNull();
});

test("opening a sheet removes the toast of an earlier action", () => {
	const sheet = createRef<SheetHandle>();
	render(
		<>
			<Toast />
			<Sheet ref={sheet} label="Collect payment" />
		</>,
	);
	act(() => showToast({ message: "Invoice sent" }));
	act(() => sheet.current?.open());
	expect(screen.queryByText("Invoice sent")).toBeNull();
	act(() => showToast({ message: "Copied" }));
	expect(screen.getByText("Copied")).toBeTruthy();
});

test("shows nothing in automated builds", () => {
	configureToast({ silent: true });
	render(<Toast />);
	act(() => showToast({ message: "Signed" }));
	expect(screen.queryByText("Signed")).toBeNull();
	configureToast({ silent: false });
});
