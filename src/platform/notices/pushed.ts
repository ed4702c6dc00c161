import type { NotificationRequest, PushNotificationTrigger } from "expo-notifications";

type Data = Record<string, unknown>;

/** The phone itself has shown it, for a pushed message. */
export const pushOf = ({ trigger }: NotificationRequest): PushNotificationTrigger | undefined =>
	trigger && "type" in trigger && trigger.type === "push" ? trigger : undefined;

/**
 * What a notice carries. The fields of a pushed message lie in the message on Android, and beside what is shown
 * on iPhones; of one that has started an Android app only its content tells. The task that hears a button while
 * the app is closed gets a text.
 */
export function dataOf(request: NotificationRequest): Data | undefined {
	const push = pushOf(request);
	const fields = push?.remoteMessage?.data ?? push?.payload ?? request.content.data;
	if (fields) return fields;
	const { dataString } = request.content as { dataString?: string };
	return dataString ? JSON.parse(dataString) : undefined;
}
