import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";

interface PushNotificationRefetch {
	refetch: () => Promise<unknown>;
	/** The type of the notification that opened the screen. */
	pushNotificationType: string | undefined;
}

/** Refetches when a notification was pressed, also for a second one of the same type. */
export function usePushNotificationRefetch(options: PushNotificationRefetch): void {
	const { pushNotificationType } = options;
	const navigation = useNavigation();
	const latestOptionsRef = useLatest(options);
	useEffect(() => {
		if (!pushNotificationType) return;
		// The query reports its own errors.
		latestOptionsRef.current.refetch().catch(() => undefined);
		navigation.setParams({ pushNotificationType: undefined } as object);
	}, [pushNotificationType, navigation]);
}
