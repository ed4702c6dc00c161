import { type ActionHandler, LocalNotification } from "./LocalNotification";
import { PushNotification } from "./PushNotification";

/** Called once when the script starts, also when the phone starts it without any screen. */
export function initializeNotifications(onAction: ActionHandler): void {
	LocalNotification.initialize(onAction);
	PushNotification.registerBackgroundMessageHandler();
}

export { registerCardHost } from "./cardHost";
export {
	ANDROID_ACTIVE_TIMER_NOTIFICATION_CHANNEL_ID,
	ANDROID_EDIT_MODE_CHANNEL_ID,
	ANDROID_NOTIFICATION_CHANNEL,
	mapInterruptionLevelToImportance,
	RUNNING_TIMER_NOTICE,
} from "./channels";
export { buildNavigationContext, buildRemoteContext, buildTrackingContext } from "./contexts";
export { createFormatMessage } from "./createFormatMessage";
export { deliverQuietly } from "./deliverQuietly";
export { messages as notificationMessages } from "./messages";
export { DATA_MESSAGE, PENDING_PRESS_KEY } from "./PushNotification";
export { pushTarget } from "./pushRoutes";
export {
	buildAndroidNotificationActions,
	buildIosNotificationActions,
	NotificationActionGroupId,
	QuickActionId,
} from "./quickActions";
export { isQuietScreen } from "./quietScreens";
export { trackNotificationInteraction } from "./trackNotificationInteraction";
export { useNotificationStatus } from "./useNotificationStatus";
export { visibleConversationIds } from "./visibleConversationIds";
export { LocalNotification, PushNotification };
