import { useEffect, useRef } from "react";
import type { Press } from "@/platform/notices";
import { type PushMessage, push } from "@/platform/push";
import { useAccountContext } from "@/providers/Account";
import { useFormEditModeContext } from "@/providers/AppState";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import type { Session } from "@/providers/Session";
import { useUserContext } from "@/providers/User";
import { useAppState } from "@/utils/appState";
import { recordError } from "@/utils/logging";
import {
	ANDROID_EDIT_MODE_CHANNEL_ID,
	DATA_MESSAGE,
	deliverQuietly,
	LocalNotification,
	PENDING_PRESS_KEY,
	PushNotification,
} from "@/utils/notifications";
import { OutOfBandMessage } from "@/utils/outOfBandMessages";
import {
	EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING,
	SESSION_STORAGE_KEY,
	storage,
} from "@/utils/storage";
import { supportChat } from "@/utils/supportChat";
import { useLatest } from "@/utils/useLatest";

/** Runs once per sign-in: subscribes to the user's messages, and handles a press on a notification that opened the app. */
function useStartNotifications(): void {
	useEffect(() => {
		PushNotification.subscribeSessionUserForNotifications(
			storage.readObject<Session>(SESSION_STORAGE_KEY),
		).catch(recordError);
		const press = storage.readObject<Press>(PENDING_PRESS_KEY);
		storage.remove(PENDING_PRESS_KEY);
		if (press) LocalNotification.executeNotification(press);
		LocalNotification.setNotificationChannel({
			name: "Brisko Notifications",
			channelId: ANDROID_EDIT_MODE_CHANNEL_ID,
			importance: "DEFAULT",
		}).catch(recordError);
		supportChat.allowOwnMessages().catch(recordError);
	}, []);
}

/**
 * Handles messages that arrive while the app is open. While a form is being edited, only the newest one waits until the
 * last form is closed; earlier ones go silently to the notification centre.
 */
export function usePushNotificationSetup(): void {
	const { refetchUser } = useUserContext();
	const { refetchAccount } = useAccountContext();
	const { isEditing } = useFormEditModeContext();
	const { isActive: isAssistantOpen } = useBriskoAIView();
	const delayedMessage = useRef<PushMessage>(undefined);

	useStartNotifications();

	const refetchUserAndAccount = async () => {
		await refetchUser();
		await refetchAccount();
	};

	const showMessage = (message: PushMessage) => {
		if (isAssistantOpen || PushNotification.shouldQuietlyDeliverInAppNotification(message))
			deliverQuietly(message);
		else PushNotification.showInAppNotification(message);
	};
	const deliverDelayedMessage = (deliver: (message: PushMessage) => void) => {
		const message = delayedMessage.current;
		delayedMessage.current = undefined;
		if (message) deliver(message);
	};
	const receiveMessage = (message: PushMessage) => {
		const type = message.data?.type;
		if (type === EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING)
			return OutOfBandMessage.handleOutOfBandMessage(message);
		if (type === DATA_MESSAGE)
			return PushNotification.handleDataMessage(message, refetchUserAndAccount);
		if (PushNotification.shouldSilenceInAppNotification(message)) return;
		void PushNotification.handleBadgeCount(message);
		if (!isEditing) return showMessage(message);
		deliverDelayedMessage(deliverQuietly);
		delayedMessage.current = message;
	};

	const handlersRef = useLatest({ receiveMessage, showMessage });
	useEffect(() => push.onMessage((message) => handlersRef.current.receiveMessage(message)), []);

	// biome-ignore lint/correctness/useExhaustiveDependencies: only when the editing begins or ends
	useEffect(() => {
		if (!isEditing) deliverDelayedMessage((message) => handlersRef.current.showMessage(message));
	}, [isEditing]);

	useAppState((state) => {
		// The phone may end the app at any time, and a waiting message would be lost.
		if (state === "background") deliverDelayedMessage(deliverQuietly);
	});
}
