import type { PushMessage } from "@/platform/push";
import { recordError } from "@/utils/logging";
import { ANDROID_EDIT_MODE_CHANNEL_ID } from "./channels";
import { buildRemoteContext } from "./contexts";
import { LocalNotification } from "./LocalNotification";
import { PushNotification } from "./PushNotification";

/** Adds a message to the notification centre without a sound or a banner. */
export function deliverQuietly(push: PushMessage): void {
	const { title, message } = PushNotification.buildNotification(push);
	if (!title || !message) return;
	LocalNotification.displayNotification({
		title,
		body: message,
		context: buildRemoteContext(push),
		androidSettings: { channelId: ANDROID_EDIT_MODE_CHANNEL_ID },
		iosSettings: { foregroundPresentationOptions: { banner: false, alert: false } },
	}).catch(recordError);
}
