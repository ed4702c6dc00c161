import { outside } from "@/platform/outside";
import { isNetworkFailure } from "./index";

test.each([
	["Chromium", new TypeError("Failed to fetch"), true],
	[
		"Expo on a phone",
		new TypeError("fetch failed: The Internet connection appears to be offline."),
		true,
	],
	["React Native", new TypeError("Network request failed"), true],
	["our own time limit", Object.assign(new Error("gave up"), { name: "TimeoutError" }), true],
	[
		"a server that answers 500",
		Object.assign(new Error("Response not successful"), { statusCode: 500 }),
		false,
	],
	[
		"the service's own errors",
		Object.assign(new Error("Network error in your payment"), { name: "CombinedGraphQLErrors" }),
		false,
	],
	["a plain fault", new Error("undefined is not a function"), false],
	["nothing", undefined, false],
])("%s", (_, error, expected) => {
	expect(isNetworkFailure(error)).toBe(expected);
});

test("a missing token counts as a network failure only while the phone is offline", async () => {
	const error = new Error("No access token");
	expect(isNetworkFailure(error)).toBe(false);
	await outside.send("network", { isConnected: false });
	expect(isNetworkFailure(error)).toBe(true);
	await outside.send("network", { isConnected: true });
});
