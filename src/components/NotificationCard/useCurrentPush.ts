import { useCallback, useEffect, useRef, useState } from "react";
import { AccessibilityInfo } from "react-native";
import type { PushMessage } from "@/platform/push";
import { useAppState } from "@/utils/appState";
import { deliverQuietly, PushNotification, registerCardHost } from "@/utils/notifications";

/**
 * The push notification that arrived last while the app is open, until the user responds. If a new one replaces it, the
 * user leaves the app, or the screen must stay quiet, it goes to the notification centre.
 */
export function useCurrentPush(mustStayQuiet: boolean) {
	const [push, setPush] = useState<PushMessage>();
	/** The same, for functions that run before the next render. */
	const pushRef = useRef<PushMessage>(undefined);
	const setCurrentPush = useCallback((newPush: PushMessage | undefined) => {
		pushRef.current = newPush;
		setPush(newPush);
	}, []);
	const removePush = useCallback(() => setCurrentPush(undefined), [setCurrentPush]);

	useEffect(
		() =>
			registerCardHost((newPush) => {
				if (pushRef.current) deliverQuietly(pushRef.current);
				setCurrentPush(newPush);
				const { title, message } = PushNotification.buildNotification(newPush);
				AccessibilityInfo.announceForAccessibility([title, message].filter(Boolean).join(". "));
			}),
		[setCurrentPush],
	);

	// What wasn't answered is in the notification centre: the phone may end the app, and a client must not read it.
	const moveToNotificationCentre = useCallback(() => {
		if (pushRef.current) deliverQuietly(pushRef.current);
		removePush();
	}, [removePush]);
	useAppState((state) => {
		if (state === "background") moveToNotificationCentre();
	});
	useEffect(() => {
		if (mustStayQuiet) moveToNotificationCentre();
	}, [mustStayQuiet, moveToNotificationCentre]);

	return { push, removePush };
}
