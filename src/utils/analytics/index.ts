import { settings } from "@/platform/settings";

/** True in builds that a test tool drives: animations and unrequested prompts are off there. */
export const isAppium = settings.APPIUM_ENABLED === "true";

export { Analytics, type Attributes } from "./Analytics";
export * from "./events";
export { type EventRecording, recordEvent, useRecordEvent } from "./recordEvent";
export {
	getScreenLoadFlowName,
	markScreenNavigationStart,
	useFirebaseScreenViews,
} from "./screens";
export { useOfflineAppLaunchTracker } from "./useOfflineAppLaunchTracker";
