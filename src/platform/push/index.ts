import { addNotificationReceivedListener, type Notification } from "expo-notifications";
import { AppState, Platform } from "react-native";
import { onBackgroundNotice } from "../notices/backgroundTask";
import { notificationDataOf, pushTriggerOf } from "../notices/notificationData";
import { firebaseFile } from "../settings/firebaseFile";
import { print } from "../telemetry";
import { topics } from "./topics";
import type { Push, PushMessage } from "./types";

type MessageData = PushMessage["data"];

function toMessage({ request }: Notification): PushMessage | undefined {
	const data = notificationDataOf(request) as MessageData;
	// The support chat shows its own messages over the open app.
	if (!pushTriggerOf(request) || data?.intercom_push_type) return undefined;
	const { title, body } = request.content;
	return {
		notification:
			title || body ? { title: title ?? undefined, body: body ?? undefined } : undefined,
		data,
	};
}

if (!firebaseFile) print("Pushes are off: this build has no file of the push service.");
const doNothing = async () => undefined;

const listeners = new Set<(message: PushMessage) => unknown>();
const notifyListeners = (message: PushMessage) => {
	for (const listener of listeners) listener(message);
};

export const push: Push = {
	onMessage(listener) {
		listeners.add(listener);
		const subscription = addNotificationReceivedListener((notification) => {
			const message = toMessage(notification);
			if (message) listener(message);
		});
		return () => {
			listeners.delete(listener);
			subscription.remove();
		};
	},
	onBackgroundMessage(handler) {
		onBackgroundNotice((payload) => {
			if ("actionIdentifier" in payload) return;
			// `dataString` is the phone's own copy of the field "body".
			const { dataString: _, ...data } = payload.data;
			const message = {
				notification: payload.notification ?? undefined,
				data: data as MessageData,
			};
			if (AppState.currentState !== "active") return handler(message);
			// The phone also runs the task while the app is open. On iPhones that is the only way to receive a
			// message that is data only.
			if (Platform.OS === "ios" && !message.notification) notifyListeners(message);
		});
	},
	...(firebaseFile ? topics : { subscribe: doNothing, unsubscribe: doNothing }),
};

export type { PushMessage } from "./types";
