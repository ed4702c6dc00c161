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
function useStart(): void {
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
	const held = useRef<PushMessage>(undefined);

	useStart();

	const refresh = async () => {
		await refetchUser();
		await refetchAccount();
	};

	const present = (message: PushMessage) => {
		if (isAssistantOpen || PushNotification.shouldQuietlyDeliverInAppNotification(message))
			deliverQuietly(message);
		else PushNotification.showInAppNotification(message);
	};
	const release = (deliver: (message: PushMessage) => void) => {
		const message = held.current;
		held.current = undefined;
		if (message) deliver(message);
	};
	const receive = (message: PushMessage) => {
		const type = message.data?.type;
		if (type === EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING)
			return OutOfBandMessage.handleOutOfBandMessage(message);
		if (type === DATA_MESSAGE) return PushNotification.handleDataMessage(message, refresh);
		if (PushNotification.shouldSilenceInAppNotification(message)) return;
		void PushNotification.handleBadgeCount(message);
		if (!isEditing) return present(message);
		release(deliverQuietly);
		held.current = message;
	};

	const latest = useLatest({ receive, present });
	useEffect(() => push.onMessage((message) => latest.current.receive(message)), []);

	// biome-ignore lint/correctness/useExhaustiveDependencies: only when the editing begins or ends
	useEffect(() => {
		if (!isEditing) release((message) => latest.current.present(message));
	}, [isEditing]);

	useAppState((state) => {
		// The phone may end the app at any time, and a waiting message would be lost.
		if (state === "background") release(deliverQuietly);
	});
}
