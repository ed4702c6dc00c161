import { navigationRef } from "@/navigation/routes/navigationRef";
import { screenPrivacy } from "@/platform/screenPrivacy";
import { monitoredApp } from "./monitoredApp";

const stack = (...routes: object[]) => ({ type: "stack", index: routes.length - 1, routes });
const tabs = (index: number, ...routes: object[]) => ({ type: "tab", index, routes });
const cardDetails = { name: "EnterCardDetails" };
const home = { name: "Home" };

let show: (state: object) => void;
const isPrivate: boolean[] = [];

beforeAll(() => {
	let state: object = stack(home);
	let tell: () => void = () => undefined;
	jest.spyOn(navigationRef, "isReady").mockReturnValue(true);
	jest.spyOn(navigationRef, "getRootState").mockImplementation(() => state as never);
	jest.spyOn(navigationRef, "addListener").mockImplementation((_, listener) => {
		tell = listener as typeof tell;
		return () => undefined;
	});
	monitoredApp.onPrivacy((next) => isPrivate.push(next));
	show = (next) => {
		state = next;
		tell();
	};
});

test.each([
	["an open card form", stack(home, cardDetails), true],
	["a sheet above it", stack(home, cardDetails, { name: "Sheet" }), true],
	[
		"one within the open tab",
		tabs(0, { name: "Tab", state: stack(home, cardDetails) }, home),
		true,
	],
	["one in a tab behind", tabs(1, { name: "Tab", state: stack(home, cardDetails) }, home), false],
])("a session replay is masked as needed: %s", (_, state, expected) => {
	show(state);
	expect(isPrivate.at(-1)).toBe(expected);
});

test("a session replay is masked while a screen blocks screenshots", () => {
	show(stack(home));
	const end = screenPrivacy.hide();
	expect(isPrivate.at(-1)).toBe(true);
	end();
	expect(isPrivate.at(-1)).toBe(false);
});
