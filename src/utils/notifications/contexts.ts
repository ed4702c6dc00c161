import type { RouteName } from "@/navigation/routes";
import type { PushMessage } from "@/platform/push";

/** Data attached to a notification, which determines what a press does. Callers may add fields of their own. */
export interface NotificationContext {
	action?: "navigation" | "remote";
	route?: RouteName;
	params?: Record<string, string>;
	remoteNotification?: PushMessage;
	trackingEvent?: string;
	trackingSource?: string;
	[field: string]: unknown;
}

/** Opens a screen and passes the record's id as the parameter `paramName`. */
export const buildNavigationContext = (
	route: RouteName,
	id?: string,
	paramName?: string,
): NotificationContext => ({
	action: "navigation",
	route,
	...(id && paramName ? { params: { [paramName]: id } } : undefined),
});

/** Opens the screen that the pushed message names. */
export const buildRemoteContext = (remoteNotification: PushMessage): NotificationContext => ({
	action: "remote",
	remoteNotification,
});

export const buildTrackingContext = (source: string, event: string): NotificationContext => ({
	trackingEvent: event,
	trackingSource: source,
});
