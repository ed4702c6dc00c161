import type { Channel } from "@/platform/notices";

/** Android groups notifications by channel, and users can mute each channel. */
export const DEFAULT_CHANNEL_ID = "default";
export const ANDROID_NOTIFICATION_CHANNEL = "location-timers";
export const ANDROID_EDIT_MODE_CHANNEL_ID = "brisko-notifications";
export const ANDROID_ACTIVE_TIMER_NOTIFICATION_CHANNEL_ID = "active-timer";

/** The notification that shows the running timer; there is at most one. */
export const RUNNING_TIMER_NOTICE = "running-timer-notification";

type InterruptionLevel = "passive" | "active" | "timeSensitive" | "critical";

/** Converts iOS's interruption level to Android's importance. */
export function mapInterruptionLevelToImportance(level?: InterruptionLevel): Channel["importance"] {
	if (level === "passive") return "LOW";
	return level === "timeSensitive" || level === "critical" ? "HIGH" : "DEFAULT";
}
