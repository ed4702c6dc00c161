import { act, renderHook } from "@testing-library/react-native";
import { DeviceEventEmitter } from "react-native";
import { NetInfoProvider, useRefetchOnConnection } from "@/providers/NetInfo";

jest.mock("@react-native-community/netinfo/lib/commonjs/internal/nativeModule", () => ({
	__esModule: true,
	default: {
		getCurrentState: async () => ({ type: "wifi", isConnected: true, details: {} }),
		addListener: () => undefined,
		removeListeners: () => undefined,
		configure: () => undefined,
	},
}));
jest.mock("@/platform/net", () => jest.requireActual("./index"));

const HOUR = 3_600_000;

test("in eight hours on the road the checks don't add up, and only tunnels have the data fetched again", async () => {
	jest.useFakeTimers({ doNotFake: ["queueMicrotask"], now: 0 });
	const checks: number[] = [];
	jest.spyOn(globalThis, "fetch").mockImplementation((_, { signal } = {}) => {
		const hour = Math.floor(Date.now() / HOUR);
		checks[hour] = (checks[hour] ?? 0) + 1;
		// In every third minute the line is too weak for an answer.
		const isWeak = Math.floor(Date.now() / 60_000) % 3 === 0;
		return new Promise((resolve, reject) => {
			signal?.addEventListener("abort", () => reject(new Error("Aborted")));
			if (!isWeak) setTimeout(() => resolve(new Response()), 2000);
		});
	});
	const refetch = jest.fn();
	const { unmount } = renderHook(() => useRefetchOnConnection(refetch), {
		wrapper: NetInfoProvider,
	});
	const report = (isConnected: boolean, type: string) =>
		act(() =>
			DeviceEventEmitter.emit("netInfo.networkStatusDidChange", { isConnected, type, details: {} }),
		);
	const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
	await wait(3);
	refetch.mockClear();
	for (let change = 0; change < 456; change++) {
		// The phone changes between masts while a repeated check runs, and goes through a tunnel every half hour.
		report(true, change % 2 ? "cellular" : "wifi");
		await wait(1);
		if (change % 30 === 29) report(false, "none");
		await wait(62);
	}
	unmount();
	jest.useRealTimers();
	expect(Math.max(...checks)).toBeLessThan(150);
	expect(refetch).toHaveBeenCalledTimes(15);
});
