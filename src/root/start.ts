import { registerRootComponent } from "expo";
import { startTransition } from "react";
import { loadSpanish } from "@/intl";
import { startEagerAuthCheck } from "@/modules/Authentication/state";
import { device } from "@/platform/device";
import { type GeofenceParams, geofences } from "@/platform/geofences";
import { withBackgroundTask } from "@/utils/geolocation";
import { initializeConnectivityTracking, recordError } from "@/utils/logging";
import {
	handleBackgroundLocalNotificationActionEvent,
	initializeNotifications,
} from "@/utils/notifications";
import { initializePerformanceProfiling } from "@/utils/profiling";
import { allowAnyParams } from "./allowAnyParams";
import { installRenderTracker } from "./installRenderTracker";
import { loadSharedScriptFirst } from "./loadSharedScriptFirst";
import { Root } from "./Root";

declare global {
	/** How the design system, which knows nothing of the app, reports its own failures. */
	var TESSALINE_ENV:
		| { config?: { errorNotifier(error: unknown, context?: Record<string, unknown>): void } }
		| undefined;
}

/*
 * Runs once in every process, also when the phone starts the script only to deliver an event. Nothing
 * here waits for storage or the network.
 */
installRenderTracker();
allowAnyParams();

globalThis.TESSALINE_ENV ??= {};
globalThis.TESSALINE_ENV.config = { errorNotifier: recordError };

geofences.onHeadlessEvent(async ({ name, params }) => {
	if (name !== "geofence") return;
	const { buildGeofenceEventInfo, handleGeofenceEvent } = await import(
		"@/utils/geolocation/geofenceEvents"
	);
	await withBackgroundTask(() =>
		handleGeofenceEvent(buildGeofenceEventInfo(params as GeofenceParams)),
	);
});

startEagerAuthCheck();
initializePerformanceProfiling();
initializeNotifications(handleBackgroundLocalNotificationActionEvent);
initializeConnectivityTracking();

loadSharedScriptFirst();
if (device.languages()[0] === "es") loadSpanish();
// A browser draws the first screen in small pieces, between which it answers.
startTransition(() => registerRootComponent(Root));
