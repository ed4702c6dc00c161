import { act, renderHook, waitFor } from "@testing-library/react-native";
import { device } from "@/platform/device";
import { NO_ANSWER, outside } from "@/platform/outside";
import { NetInfoProvider } from "@/providers/NetInfo";
import { RemoteConfigProvider, remoteConfig, useRemoteConfig } from "./index";

beforeEach(outside.reset);

const intervals = () =>
	outside.reported("remote configuration fetched").map((fetched) => fetched.minimumInterval);

test("a new version asks the service at once, until it has answered; later ones every four hours", async () => {
	const version = jest.spyOn(device, "appVersion").mockReturnValue("8.0.0");
	outside.answer("fetch the remote configuration?", false);
	await expect(remoteConfig.initialize()).rejects.toThrow();
	await remoteConfig.initialize();
	await remoteConfig.initialize();
	version.mockReturnValue("8.0.1");
	await remoteConfig.initialize();
	expect(intervals()).toEqual([0, 14_400, 0]);
});

test("values are ready after four seconds without an answer, and are asked for again when online", async () => {
	await outside.send("remote configuration", { forceUpgrade: true });
	await outside.send("network", { isConnected: false });
	jest.useFakeTimers();
	outside.answer("fetch the remote configuration?", NO_ANSWER, NO_ANSWER);
	const { result } = renderHook(useRemoteConfig, {
		wrapper: ({ children }) => (
			<NetInfoProvider>
				<RemoteConfigProvider>{children}</RemoteConfigProvider>
			</NetInfoProvider>
		),
	});
	await act(() => jest.advanceTimersByTimeAsync(3900));
	expect(result.current.hasLoadedConfigs).toBe(false);
	await act(() => jest.advanceTimersByTimeAsync(200));
	expect(result.current.hasLoadedConfigs).toBe(true);
	expect(remoteConfig.readBoolean("forceUpgrade")).toBe(false);

	jest.useRealTimers();
	await act(() => outside.send("network", { isConnected: true }));
	await waitFor(() => expect(remoteConfig.readBoolean("forceUpgrade")).toBe(true));
});

test("a value is followed live, and only that one", async () => {
	const seen = jest.fn();
	const stop = remoteConfig.realTimeUpdate("warnUpgrade", "boolean", seen);
	await act(() => outside.send("remote configuration", { forceUpgrade: false }));
	expect(seen).not.toHaveBeenCalled();
	await act(() => outside.send("remote configuration", { warnUpgrade: true }));
	expect(seen).toHaveBeenCalledWith(true);
	stop();
});
