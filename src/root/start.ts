import { registerRootComponent } from "expo";
import { startTransition } from "react";
import { loadSpanish } from "@/intl";
import { getEagerAuthResult, startEagerAuthCheck } from "@/modules/Authentication/state";
import { fetchScreen } from "@/navigation";
import { LANDING_ROUTE } from "@/navigation/routes";
import { device } from "@/platform/device";
import { geofences } from "@/platform/geofences";
import { waitUntilStarted } from "@/utils/idle";
import { initializeConnectivityTracking, recordError, recordErrorLog } from "@/utils/logging";
import { initializeNotifications } from "@/utils/notifications";
import { initializePerformanceProfiling } from "@/utils/profiling";
import { allowAnyParams } from "./allowAnyParams";
import { installRenderTracker } from "./installRenderTracker";
import { loadSharedScriptFirst } from "./loadSharedScriptFirst";
import { Root } from "./Root";
import { startReports } from "./reports/startReports";

declare global {
	/** Lets the design system report errors, since it can't import from the app. */
	var TESSALINE_ENV:
		| {
				config?: { errorNotifier(error: unknown, context?: Record<string, unknown>): void };
				/** Called at each press, if set. */
				pressed?(name: string): void;
		  }
		| undefined;
}

/*
 * Runs once per process, also when the phone starts the script only to deliver an event. Must not wait for storage or
 * the network.
 */
startReports();
installRenderTracker();
allowAnyParams();

globalThis.TESSALINE_ENV ??= {};
globalThis.TESSALINE_ENV.config = { errorNotifier: recordError };

// Loaded on demand, since most starts need only the event registration.
const locationTimers = () => import("@/modules/LocationTimers/backgroundEvents");
geofences.onEvent(async (event) => (await locationTimers()).handleGeofenceEvent(event));

// Keeps the splash screen until it is known whether a user is signed in.
device.keepSplash();
startEagerAuthCheck();
initializePerformanceProfiling();
initializeNotifications(async (press) => (await locationTimers()).handleQuickAction(press));
initializeConnectivityTracking();

loadSharedScriptFirst();
if (device.languages()[0] === "es") void loadSpanish();
// A transition lets a browser render the first screen in small steps and respond in between.
startTransition(() => registerRootComponent(Root));
// Deletes clients' photos left by the last run, since the phone may get lost.
waitUntilStarted()
	.then(() => import("@/utils/unusedFiles"))
	.then(({ deleteUnusedFiles }) => deleteUnusedFiles())
	.catch((error) => recordErrorLog("Unable to clear left files", { error }));
// Loads the first screen's code while the app around it is rendering.
void getEagerAuthResult().then(async ({ hasRefreshToken }) => {
	if (!hasRefreshToken) await fetchScreen(LANDING_ROUTE);
});
