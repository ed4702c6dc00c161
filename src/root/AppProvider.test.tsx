import { act, render, screen } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { AppState } from "react-native";
import { App } from "./App";
import { AppProvider } from "./AppProvider";

jest.mock("./App", () => ({ App: jest.fn(() => null) }));
// These two need a real phone.
jest.mock("./GestureRoot", () => ({
	GestureRoot: ({ children }: PropsWithChildren) => children,
}));
jest.mock("./SafeArea", () => ({ SafeArea: ({ children }: PropsWithChildren) => children }));
jest.mock("./useFonts", () => ({ useFonts: () => true }));

let change: (state: string) => void;
const startIn = (state: string) => {
	AppState.currentState = state as typeof AppState.currentState;
	jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
		change = listener as typeof change;
		return { remove: () => undefined } as never;
	});
};

beforeEach(() => jest.mocked(App).mockClear());

test("a launch for a background event renders nothing until the user opens the app", async () => {
	startIn("background");
	render(<AppProvider isHeadless />);
	expect(screen.toJSON()).toBeNull();
	expect(App).not.toHaveBeenCalled();
	await act(async () => change("active"));
	expect(App).toHaveBeenCalled();
});

test("a user who opens the app while the script is loading doesn't see a blank screen", async () => {
	startIn("active");
	render(<AppProvider isHeadless />);
	await act(async () => undefined);
	expect(App).toHaveBeenCalled();
});
