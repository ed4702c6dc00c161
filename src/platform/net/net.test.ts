import { DeviceEventEmitter, Platform } from "react-native";
import type { NetworkState } from "./types";

/** Android's report, whose `isInternetReachable` depends on a third party's server. */
const mockSays = { type: "wifi", isConnected: true, isInternetReachable: false, details: {} };
jest.mock("@react-native-community/netinfo/lib/commonjs/internal/nativeModule", () => ({
	__esModule: true,
	default: {
		getCurrentState: async () => mockSays,
		addListener: () => undefined,
		removeListeners: () => undefined,
	},
}));

test("our own service's response decides about reachability, even if the phone reports something else again", async () => {
	// The library polls.
	jest.useFakeTimers({ doNotFake: ["queueMicrotask"] });
	Object.defineProperty(Platform, "OS", { value: "android" });
	let isServiceUp = true;
	jest.spyOn(globalThis, "fetch").mockImplementation(async () => {
		if (!isServiceUp) throw new TypeError("Network request failed");
		return new Response();
	});
	const { net } = jest.requireActual<typeof import("./index")>("./index");
	const heard: NetworkState["isInternetReachable"][] = [];
	const stop = net.listen((state) => heard.push(state.isInternetReachable));
	const settle = () => jest.advanceTimersByTimeAsync(20);
	await settle();
	expect(heard.at(-1)).toBe(true);

	heard.length = 0;
	DeviceEventEmitter.emit("netInfo.networkStatusDidChange", { ...mockSays });
	await settle();
	expect(new Set(heard)).toEqual(new Set([true]));

	isServiceUp = false;
	DeviceEventEmitter.emit("netInfo.networkStatusDidChange", {
		...mockSays,
		isInternetReachable: true,
	});
	await settle();
	expect(heard.at(-1)).toBe(false);
	stop();
	jest.useRealTimers();
});
