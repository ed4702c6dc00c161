import { settings } from "@/platform/settings";

/** A tool drives this build, so what moves by itself or comes unasked stays away. */
export const isAppium = settings.APPIUM_ENABLED === "true";

export { Analytics, type Attributes } from "./Analytics";
export * from "./events";
export { useOfflineAppLaunchTracker } from "./offlineLaunches";
export { type EventRecording, recordEvent, useRecordEvent } from "./recordEvent";
export {
	getScreenLoadFlowName,
	markScreenNavigationStart,
	useFirebaseScreenViews,
} from "./screens";
