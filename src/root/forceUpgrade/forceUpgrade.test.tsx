import { act, renderHook, waitFor } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { AppState } from "react-native";
import { outside } from "@/platform/outside";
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
				<RemoteConfigProvider>{children}</RemoteConfigProvider>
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
