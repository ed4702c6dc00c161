import { act, render, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import { App } from "./App";
import { AppProvider } from "./AppProvider";

jest.mock("./App", () => ({ App: jest.fn(() => null) }));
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

test("a launch for a background event shows nothing until somebody opens the app", () => {
	startIn("background");
	render(<AppProvider isHeadless />);
	expect(screen.toJSON()).toBeNull();
	expect(App).not.toHaveBeenCalled();
	act(() => change("active"));
	act(() => change("background"));
	expect(App).toHaveBeenCalled();
	expect(screen.toJSON()).not.toBeNull();
});

test("who opens it while the script still loads doesn't face a blank screen", () => {
	startIn("active");
	render(<AppProvider isHeadless />);
	expect(App).toHaveBeenCalled();
});
