import { act, renderHook, waitFor } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { AppState } from "react-native";
import { device } from "@/platform/device";
import { outside } from "@/platform/outside";
import { NetInfoProvider } from "@/providers/NetInfo";
import { RemoteConfigProvider } from "@/providers/RemoteConfig";
import { useForceUpgradeSetup } from "./useForceUpgradeSetup";

const changes = new Set<(state: "active" | "background") => void>();
const become = (state: "active" | "background") =>
	act(() => {
		for (const change of changes) change(state);
	});

const open = () =>
	renderHook(useForceUpgradeSetup, {
		wrapper: ({ children }) => (
			<IntlProvider locale="en">
				<NetInfoProvider>
					<RemoteConfigProvider>{children}</RemoteConfigProvider>
				</NetInfoProvider>
			</IntlProvider>
		),
	});
const shown = () =>
	outside.reported("alert shown").map(({ title, buttons }) => [title, ...buttons]);
const seen = () =>
	outside
		.reported("event")
		.filter(({ service }) => service === "product analytics")
		.map(({ details }) => details?.name);

beforeEach(() => {
	outside.reset();
	jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
		changes.add(listener as never);
		return { remove: () => changes.delete(listener as never) } as never;
	});
});

test("a disabled version shows the update prompt once, and again after each visit to the store", async () => {
	await outside.send("remote configuration", { forceUpgrade: true });
	open();
	await waitFor(() => expect(shown()).toEqual([["Update Required", "Update"]]));
	become("background");
	become("active");
	expect(shown()).toHaveLength(1);

	await act(() => outside.send("alert answered", "Update"));
	become("active");
	expect(shown()).toHaveLength(2);
	expect(seen()).toEqual(["force_upgrade", "force_upgrade_update_now", "force_upgrade"]);
});

test("other versions show no prompt", async () => {
	await outside.send("remote configuration", { forceUpgrade: false });
	open();
	await waitFor(() => expect(outside.reported("remote configuration fetched")).toHaveLength(1));
	become("active");
	expect(shown()).toEqual([]);
});

test("after the update, the prompt for the old version doesn't come back without a network", async () => {
	await outside.send("remote configuration", { forceUpgrade: true });
	const { unmount } = open();
	await waitFor(() => expect(shown()).toHaveLength(1));
	await act(() => outside.send("alert answered", "Update"));
	unmount();

	const version = jest.spyOn(device, "appVersion").mockReturnValue("99.0.0");
	outside.reset();
	await outside.send("network", { isConnected: false });
	outside.answer("fetch the remote configuration?", false, false);
	open();
	await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
	become("active");
	expect(shown()).toEqual([]);

	// Online again, the app learns that this version is disabled, too.
	await act(() => outside.send("network", { isConnected: true }));
	await waitFor(() => expect(shown()).toHaveLength(1));
	version.mockRestore();
});
