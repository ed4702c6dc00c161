/*
 * Checks event recording and the offline launch tracker from the outside: each test records
 * something, then reads what `outside` has been told. Storage and the reports are emptied before
 * each test, since both outlive a single one. The offline tests also run on fake timers, because
 * the tracker decides only after ten seconds.
 */
import { act, renderHook } from "@testing-library/react-native";
import { outside } from "@/platform/outside";
import { NetInfoProvider, useNetInfo } from "@/providers/NetInfo";
import { storage, storeCopy, USER_STORAGE_KEY } from "@/utils/storage";
import { Analytics, recordEvent, useOfflineAppLaunchTracker, useRecordEvent } from "./index";

beforeEach(() => {
	outside.reset();
	storage.multiRemove(storage.getAllKeys());
});

test.each([
	["Viewed Page (Mobile)", "Viewed_Page"],
	["Clicked-Button", "Clicked_Button"],
	["viewed_search_page(mobile)", "viewed_search_pagemobile"],
])("%s is sent as %s", async (name, sent) => {
	await Analytics.trackEvent(name, { "job status": "late visit" });
	expect(outside.reported("event")).toMatchObject([
		{ name: sent, details: { job_status: "late visit" }, service: "app analytics" },
	]);
});

test("an event reaches the services that it is for, with what became known last", () => {
	storeCopy(USER_STORAGE_KEY, { admin: true });
	// Goes to product analytics alone, so it must be missing from the app analytics below.
	recordEvent({ name: "internal", sendToAmplitude: true, sendToFirebase: false });
	const { result } = renderHook(() =>
		useRecordEvent({
			name: "cta_clicked",
			customAttributes: { source: "Home" },
			sendToAmplitude: true,
		}),
	);
	result.current({ destination: "Visit" });
	// Nothing is awaited after the calls, so both services must be told synchronously, app
	// analytics first.
	expect(outside.reported("event").map(({ name, service }) => [name, service])).toEqual([
		["internal", "product analytics"],
		["cta_clicked", "app analytics"],
		["cta_clicked", "product analytics"],
	]);
	// The attributes given at the call are merged over those given to the hook.
	expect(outside.reported("event").at(-1)?.details).toEqual({
		source: "Home",
		destination: "Visit",
	});
	expect(outside.reported("tags")).toEqual([{ user_role: "admin" }]);
});

describe("launches without a network", () => {
	const launch = () =>
		renderHook(() => useOfflineAppLaunchTracker(useNetInfo()), { wrapper: NetInfoProvider });
	const reports = () =>
		outside.reported("event").filter(({ name }) => name === "Offline app launches report");

	beforeEach(() => jest.useFakeTimers());
	// The network state outlives a test, so it is set back to online for the next one.
	afterEach(async () => {
		jest.useRealTimers();
		await act(() => outside.send("network", { isConnected: true }));
	});

	test("are reported once the phone is back online, with the pages seen meanwhile", async () => {
		await outside.send("network", { isConnected: false });
		const { result } = launch();
		// Lets the settling time run out, which stores this launch as an offline one.
		act(() => jest.advanceTimersByTime(10_000));
		result.current.trackOfflinePageVisit("schedule");
		// A repeated page counts once per mount, hence `schedule: 1` below.
		result.current.trackOfflinePageVisit("schedule");
		expect(reports()).toEqual([]);

		await act(() => outside.send("network", { isConnected: true }));
		expect(reports()).toMatchObject([
			{
				details: {
					total_offline_launches: 1,
					current_launch_offline: true,
					network_type_breakdown: { none: 1 },
					reconnected_via: "wifi",
					offline_page_visits: { schedule: 1 },
				},
			},
		]);
		expect(storage.getAllKeys()).toEqual([]);
	});

	test("older than a week are dropped", () => {
		const day = 86_400_000;
		// One launch is a day old, the other eight days, which is past the limit of seven.
		const launches = [1, 8].map((age) => ({
			timestamp: Date.now() - age * day,
			networkType: "none",
		}));
		storage.write("offline_launch_tracker", launches);
		launch();
		act(() => jest.advanceTimersByTime(10_000));
		expect(reports()).toMatchObject([
			{ details: { total_offline_launches: 1, current_launch_offline: false } },
		]);
		// The dropped launch is deleted too, not just left out of the count.
		expect(storage.getAllKeys()).toEqual([]);
	});
});
