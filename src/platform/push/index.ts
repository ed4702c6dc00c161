import { addNotificationReceivedListener, type Notification } from "expo-notifications";
import { AppState } from "react-native";
import { onBackgroundNotice } from "../notices/task";
import { topics } from "./topics";
import type { Push, PushMessage } from "./types";

type Data = PushMessage["data"];

/** Android keeps the message as it was sent; iOS lays its fields beside what it shows. */
function toMessage({ request: { content, trigger } }: Notification): PushMessage | undefined {
	if (!trigger || !("type" in trigger) || trigger.type !== "push") return undefined;
	const { title, body } = content;
	return {
		notification:
			title || body ? { title: title ?? undefined, body: body ?? undefined } : undefined,
		data: (trigger.remoteMessage?.data ?? trigger.payload ?? content.data) as Data,
	};
}

export const push: Push = {
	onMessage(listener) {
		const subscription = addNotificationReceivedListener((notification) => {
			const message = toMessage(notification);
			if (message) listener(message);
		});
		return () => subscription.remove();
	},
	onBackgroundMessage(handler) {
		onBackgroundNotice((payload) => {
			// The phone runs the task for an open app too, which has heard the message already.
			if ("actionIdentifier" in payload || AppState.currentState === "active") return;
			// The phone repeats the field "body" under a name of its own.
			const { dataString: _, ...data } = payload.data;
			return handler({ notification: payload.notification ?? undefined, data: data as Data });
		});
	},
	...topics,
};

export type { Push, PushMessage } from "./types";
