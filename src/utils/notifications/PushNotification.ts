import * as routes from "@/navigation/routes";
import { navigationRef, pendingLink } from "@/navigation/routes";
import { notices, type Press } from "@/platform/notices";
import { type PushMessage, push } from "@/platform/push";
import { recordError } from "@/utils/logging";
import { OutOfBandMessage } from "@/utils/outOfBandMessages";
import { EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING, storage } from "@/utils/storage";
import { showCard } from "./cardHost";
import { pushTarget } from "./pushRoutes";
import { joinTopic, leaveTopics, retryTopicsWhenOnline } from "./pushTopics";
import { isQuietScreen } from "./quietScreens";
import { trackNotificationInteraction } from "./trackNotificationInteraction";
import { visibleConversationIds } from "./visibleConversationIds";

/** The storage key of a notification that was pressed before the app's screens were ready. */
export const PENDING_PRESS_KEY = "pushNotification";
export const DATA_MESSAGE = "Data Message";

interface PushRecord {
	title?: string;
	message?: string;
	version?: string;
	type: string;
	encodedId: string;
	targetScreen?: string;
}

const getCurrentRouteName = () => navigationRef.current?.getCurrentRoute()?.name;

const isPress = (source: PushMessage | Press): source is Press =>
	Boolean(source.notification && "remote" in source.notification);

function buildNotification(source: PushMessage | Press): PushRecord {
	const data = (isPress(source) ? source.notification.data : source.data) as PushMessage["data"];
	const { title, body } = source.notification ?? {};
	return {
		title: title || undefined,
		message: body || undefined,
		version: data?.version || undefined,
		type: data?.type || "unknown",
		encodedId: data?.encodedId || "",
		targetScreen: data?.resource || undefined,
	};
}

/** Handles the messages that the service pushes to this phone. */
export const PushNotification = {
	buildNotification,

	navigateFromPushNotification(resource?: string, id?: string, type?: string): void {
		const target = pushTarget(resource, id, type);
		if (target) pendingLink.next(target);
	},

	handlePressOnNotification(source?: PushMessage | Press | null): void {
		if (!source) return;
		const { targetScreen, encodedId, type } = buildNotification(source);
		trackNotificationInteraction(type, "push", "pressed");
		PushNotification.navigateFromPushNotification(targetScreen, encodedId, type);
	},

	/** Handles messages that arrive while the app is closed or in the background. */
	registerBackgroundMessageHandler(): void {
		retryTopicsWhenOnline();
		push.onBackgroundMessage(async (message) => {
			const type = message.data?.type;
			if (type === EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING)
				OutOfBandMessage.handleOutOfBandMessage(message);
			// A data message needs nothing here: the app refetches when it comes to the front.
			else if (type !== DATA_MESSAGE) await PushNotification.handleBadgeCount(message);
		});
	},

	handleDataMessage(_message: PushMessage, refresh: () => Promise<unknown>): void {
		refresh().catch(recordError);
	},

	/** Whether the open screen shows the new text message itself. */
	shouldSilenceInAppNotification(message: PushMessage): boolean {
		const { targetScreen, encodedId } = buildNotification(message);
		if (targetScreen !== routes.SMS_CONVERSATION_LIST_ROUTE) return false;
		if (visibleConversationIds.includes(encodedId)) return true;
		const route = getCurrentRouteName();
		return route === routes.SMS_CONVERSATION_LIST_ROUTE || route === routes.SMS_COMPOSE_PAGE_ROUTE;
	},

	async handleBadgeCount({ data }: PushMessage): Promise<void> {
		const count = Number(data?.badge || Number.NaN);
		if (count >= 0) await notices.setBadge(count).catch(recordError);
	},

	shouldQuietlyDeliverInAppNotification: (_message: PushMessage): boolean =>
		isQuietScreen(getCurrentRouteName()),

	showInAppNotification: showCard,

	subscribeSessionUserForNotifications: async (session?: { userUUID: string }): Promise<void> => {
		if (session?.userUUID) await joinTopic(`user-${session.userUUID}`);
	},

	/** No notification of this user may show any more, even if the phone is offline now. */
	async unsubscribeSessionUserFromNotifications(_session?: unknown): Promise<void> {
		storage.remove(PENDING_PRESS_KEY);
		const leaving = leaveTopics();
		await notices.removeAll();
		await leaving;
	},
};
