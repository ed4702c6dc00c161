import { registerRootComponent } from "expo";
import { startTransition } from "react";
import { loadSpanish } from "@/intl";
import { getEagerAuthResult, startEagerAuthCheck } from "@/modules/Authentication/state";
import { fetchScreen } from "@/navigation";
import { LANDING_ROUTE } from "@/navigation/routes";
import { device } from "@/platform/device";
import { geofences } from "@/platform/geofences";
import { afterStart } from "@/utils/idle";
import { initializeConnectivityTracking, recordError, recordErrorLog } from "@/utils/logging";
import { initializeNotifications } from "@/utils/notifications";
import { initializePerformanceProfiling } from "@/utils/profiling";
import { allowAnyParams } from "./allowAnyParams";
import { installRenderTracker } from "./installRenderTracker";
import { loadSharedScriptFirst } from "./loadSharedScriptFirst";
import { Root } from "./Root";
import { startReports } from "./reports/startReports";

declare global {
	/** How the design system, which knows nothing of the app, reports its own failures. */
	var TESSALINE_ENV:
		| {
				config?: { errorNotifier(error: unknown, context?: Record<string, unknown>): void };
				/** Hears of each press, once something wants to. */
				pressed?(name: string): void;
		  }
		| undefined;
}

/*
 * Runs once in every process, also when the phone starts the script only to deliver an event. Nothing
 * here waits for storage or the network.
 */
startReports();
installRenderTracker();
allowAnyParams();

globalThis.TESSALINE_ENV ??= {};
globalThis.TESSALINE_ENV.config = { errorNotifier: recordError };

// Only the phone's own words are needed at each start.
const locationTimers = () => import("@/modules/LocationTimers/background");
geofences.onEvent(async (event) => (await locationTimers()).handleGeofenceEvent(event));

// The start picture stays until it is known who is signed in.
device.keepSplash();
startEagerAuthCheck();
initializePerformanceProfiling();
initializeNotifications(async (press) => (await locationTimers()).handleQuickAction(press));
initializeConnectivityTracking();

loadSharedScriptFirst();
if (device.languages()[0] === "es") loadSpanish();
// A browser draws the first screen in small pieces, between which it answers.
startTransition(() => registerRootComponent(Root));
// Photos of clients: what the last run has left of them isn't kept on a phone that may get lost.
afterStart()
	.then(() => import("@/utils/leftFiles"))
	.then(({ clearLeftFiles }) => clearLeftFiles())
	.catch((error) => recordErrorLog("Unable to clear left files", { error }));
// The code of the first screen comes while the app around it is being drawn.
getEagerAuthResult().then(async ({ hasRefreshToken }) => {
	if (!hasRefreshToken) await fetchScreen(LANDING_ROUTE);
});
