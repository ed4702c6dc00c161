import { act, render, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { type NetworkState, net } from "@/platform/net";
import {
	NetInfoProvider,
	useCameBackOnlineAfter,
	useIsDeviceOnline,
	useNetInfo,
	useRefetchOnConnection,
} from "./index";

/** A phone whose reports the test controls. Android sends them in parts. */
const listeners = new Set<(state: NetworkState) => void>();
const report = (state: Partial<NetworkState>) =>
	act(() => {
		const whole = { isConnected: null, isInternetReachable: null, type: "wifi", details: null };
		for (const listener of listeners) listener({ ...whole, ...state });
	});

beforeEach(() => {
	listeners.clear();
	jest.useFakeTimers();
	jest.spyOn(net, "listen").mockImplementation((listener) => {
		listeners.add(listener);
		return () => listeners.delete(listener);
	});
});
afterEach(() => jest.useRealTimers());

const wrapper = NetInfoProvider;

test("the app is online until the phone says otherwise, and re-renders only for a real change", () => {
	const { result } = renderHook(() => ({ online: useIsDeviceOnline(), state: useNetInfo() }), {
		wrapper,
	});
	expect(result.current.online).toBe(true);
	report({ isConnected: true, isInternetReachable: false, type: "cellular" });
	expect(result.current.online).toBe(true);
	const { state } = result.current;
	report({ isConnected: true, isInternetReachable: true, type: "cellular" });
	expect(result.current.state).toBe(state);
	report({ isConnected: false, type: "none" });
	expect(result.current.online).toBe(false);
});

test("after a tunnel the data is fetched again, though only the second report says that it can be", () => {
	const refetch = jest.fn();
	renderHook(() => useRefetchOnConnection(refetch), { wrapper });
	report({ isConnected: true, isInternetReachable: true });
	refetch.mockClear();
	report({ isConnected: false, isInternetReachable: false, type: "none" });
	report({ isConnected: true, isInternetReachable: false });
	expect(refetch).not.toHaveBeenCalled();
	report({ isConnected: true, isInternetReachable: true });
	report({ isConnected: true, isInternetReachable: true, type: "cellular" });
	expect(refetch).toHaveBeenCalledTimes(1);
});

test.each([
	{ seconds: [59], calls: 0 },
	{ seconds: [61], calls: 1 },
	{ seconds: [40, 40], calls: 0 },
])(
	"offline for $seconds s: $calls calls of a callback that wants a minute",
	({ seconds, calls }) => {
		const cb = jest.fn();
		renderHook(() => useCameBackOnlineAfter(cb), { wrapper });
		report({ isConnected: true, isInternetReachable: true });
		for (const length of seconds) {
			report({ isConnected: false, type: "none" });
			jest.advanceTimersByTime(length * 1000);
			report({ isConnected: true, isInternetReachable: null });
		}
		expect(cb).toHaveBeenCalledTimes(calls);
	},
);

test("a screen that opens later starts from what is known", () => {
	const cb = jest.fn();
	const Screen = () => {
		useRefetchOnConnection(cb);
		return null;
	};
	const app = (screen?: ReactNode) => <NetInfoProvider>{screen}</NetInfoProvider>;
	const { rerender } = render(app());
	report({ isConnected: true });
	rerender(app(<Screen />));
	// The phone was online already, so this is no reconnection.
	report({ isConnected: true });
	expect(cb).not.toHaveBeenCalled();
});
