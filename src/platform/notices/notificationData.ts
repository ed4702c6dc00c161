import type { NotificationRequest, PushNotificationTrigger } from "expo-notifications";

type NotificationData = Record<string, unknown>;

/** The push trigger, if the phone itself showed the notification for a pushed message. */
export const pushTriggerOf = ({
	trigger,
}: NotificationRequest): PushNotificationTrigger | undefined =>
	trigger && "type" in trigger && trigger.type === "push" ? trigger : undefined;

/**
 * The data of a notification. Where it is depends on its origin:
 * - a pushed message on Android: in `remoteMessage`,
 * - a pushed message on iPhones: in `payload`,
 * - the message that launched an Android app, and the app's own notifications: in `content`,
 * - a button pressed while the app was closed: as JSON in `dataString`.
 */
export function notificationDataOf(request: NotificationRequest): NotificationData | undefined {
	const pushTrigger = pushTriggerOf(request);
	const fields = pushTrigger?.remoteMessage?.data ?? pushTrigger?.payload ?? request.content.data;
	if (fields) return fields;
	const { dataString } = request.content as { dataString?: string };
	return dataString ? JSON.parse(dataString) : undefined;
}
