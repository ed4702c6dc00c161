import { useContext } from "react";
import { Platform } from "react-native";
import { SessionContext } from "@/providers/Session";
import { recordError } from "@/utils/logging";
import { PushNotification } from "@/utils/notifications";

/**
 * Returns a function that subscribes the user's phone once notifications are permitted. Android phones are subscribed at
 * the sign-in already, with or without the permission.
 */
export function useSubscribeToNotifications(): () => void {
	const { session } = useContext(SessionContext);
	return () => {
		if (Platform.OS !== "ios" || !session) return;
		PushNotification.subscribeSessionUserForNotifications(session).catch(recordError);
	};
}
