import { Linking, Platform } from "react-native";
import { appLinks } from "./index";

test.each([
	["ios", null],
	["android", "brisko://second"],
] as const)("a new window on %s doesn't follow the first window's link again", async (os, next) => {
	jest.replaceProperty(Platform, "OS", os);
	const launch = jest.spyOn(Linking, "getInitialURL").mockResolvedValue("brisko://first");
	await appLinks.launchLink();
	// An iPhone still reports the first one.
	if (os === "android") launch.mockResolvedValue("brisko://second");
	expect(await appLinks.launchLink()).toBe(next);
});
