import type { Channel } from "@/platform/notices";

/** Android sorts notices by these, and lets people silence each of them. */
export const DEFAULT_CHANNEL_ID = "default";
export const ANDROID_NOTIFICATION_CHANNEL = "location-timers";
export const ANDROID_EDIT_MODE_CHANNEL_ID = "brisko-notifications";
export const ANDROID_ACTIVE_TIMER_NOTIFICATION_CHANNEL_ID = "active-timer";

/** Says which timer runs; there is one at most. */
export const RUNNING_TIMER_NOTICE = "running-timer-notification";

type InterruptionLevel = "passive" | "active" | "timeSensitive" | "critical";

/** What iOS calls how much a notice may disturb, in Android's words. */
export function mapInterruptionLevelToImportance(level?: InterruptionLevel): Channel["importance"] {
	if (level === "passive") return "LOW";
	return level === "timeSensitive" || level === "critical" ? "HIGH" : "DEFAULT";
}
