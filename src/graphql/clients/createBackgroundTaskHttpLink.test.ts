import { AppState, Platform } from "react-native";
import { fetchInBackground } from "@/platform/backgroundFetch";
import { setAppForegroundHasMounted } from "./appForeground";
import { conditionalFetch } from "./createBackgroundTaskHttpLink";

jest.mock("@/platform/backgroundFetch", () => ({ fetchInBackground: jest.fn() }));

// `setAppForegroundHasMounted` can't be undone, so the case without a UI comes first.
test.each([
	["android", "background", false, 0],
	["android", "background", true, 1],
	["android", "active", true, 0],
	["ios", "background", true, 0],
] as const)("%s, %s, with an interface: %s", (os, state, hasInterface, expected) => {
	const usual = jest.spyOn(globalThis, "fetch").mockResolvedValue({} as Response);
	jest.replaceProperty(Platform, "OS", os);
	AppState.currentState = state;
	if (hasInterface) setAppForegroundHasMounted();
	jest.mocked(fetchInBackground).mockClear();
	void conditionalFetch("http://service");
	expect(fetchInBackground).toHaveBeenCalledTimes(expected);
	expect(usual).toHaveBeenCalledTimes(1 - expected);
	jest.restoreAllMocks();
});
