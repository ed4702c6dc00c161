import {
	isSignedInRootReady,
	navigationRef,
	pendingLink,
	type RouteName,
} from "@/navigation/routes";
import { type Channel, notices, type Press } from "@/platform/notices";
import { randomUUID } from "@/platform/uuid";
import { recordEvent } from "@/utils/analytics";
import { recordError } from "@/utils/logging";
import { storage } from "@/utils/storage";
import { DEFAULT_CHANNEL_ID } from "./channels";
import type { NotificationContext } from "./contexts";
import { PENDING_PRESS_KEY, PushNotification } from "./PushNotification";
import { buildCategories } from "./quickActions";

interface DisplayedNotification {
	/** Defaults to a new id. A notification with the same id is replaced. */
	identifier?: string;
	androidChannelId?: string;
	title?: string;
	body?: string;
	context: NotificationContext;
	androidSettings?: { channelId?: string; actions?: { pressAction: { id: string } }[] };
	iosSettings?: {
		categoryId?: string;
		/** With both false, it is only listed while the app is open. */
		foregroundPresentationOptions?: { banner: boolean; alert: boolean };
	};
}

export type ActionHandler = (event: Press) => Promise<void>;

/** The app's only access to the phone's notification centre. Also works without a screen. */
export const LocalNotification = {
	initialize(onAction: ActionHandler): void {
		notices.setCategories(buildCategories()).catch(recordError);
		notices.onPress((press) => {
			if (press.pressAction) return onAction(press);
			// While the app is starting, the press is stored for its signed-in part.
			if (!navigationRef.current?.getRootState()) storage.write(PENDING_PRESS_KEY, press);
			else if (isSignedInRootReady()) LocalNotification.executeNotification(press);
		});
	},

	setNotificationChannel: ({
		name,
		channelId = DEFAULT_CHANNEL_ID,
		importance = "HIGH",
	}: {
		name: string;
		channelId?: string;
		importance?: Channel["importance"];
	}): Promise<void> => notices.setChannel({ id: channelId, name, importance }),

	displayNotification({
		identifier = randomUUID(),
		androidChannelId = DEFAULT_CHANNEL_ID,
		title,
		body,
		context,
		androidSettings,
		iosSettings,
	}: DisplayedNotification): Promise<string> {
		const { banner = true, alert = true } = iosSettings?.foregroundPresentationOptions ?? {};
		const firstButtonId = androidSettings?.actions?.[0]?.pressAction.id;
		const categoryOfButton = buildCategories().find(
			({ actions }) => actions[0]?.id === firstButtonId,
		);
		return notices.show({
			id: identifier,
			title,
			body,
			data: context,
			channel: androidSettings?.channelId ?? androidChannelId,
			category: iosSettings?.categoryId ?? categoryOfButton?.id,
			isQuiet: !banner && !alert,
		});
	},

	removeNotification: (identifier: string): Promise<void> => notices.remove(identifier),

	/** Performs the action of a pressed notification. */
	executeNotification(press: Press): void {
		const { id, data, remote } = press.notification;
		if (remote) return PushNotification.handlePressOnNotification(press);
		const context = data as NotificationContext | undefined;
		if (context?.action === "navigation") handleLocalPushNavigation(id, context);
		if (context?.action === "remote") handleRemoteContext(id, context);
	},
};

export function handleLocalPushNavigation(id: string, context: NotificationContext): void {
	const { route, params, trackingEvent, trackingSource } = context;
	if (route) pendingLink.next({ name: route as RouteName, params });
	if (trackingEvent && trackingSource) {
		recordEvent({
			name: trackingEvent,
			customAttributes: { source: trackingSource },
			sendToAmplitude: true,
		});
	}
	notices.remove(id).catch(recordError);
}

export function handleRemoteContext(id: string, { remoteNotification }: NotificationContext): void {
	PushNotification.handlePressOnNotification(remoteNotification);
	notices.remove(id).catch(recordError);
}
