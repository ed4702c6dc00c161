import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";

interface PushNotificationRefetch {
	refetch: () => Promise<unknown>;
	/** Of the notice that the screen was opened by. */
	pushNotificationType: string | undefined;
}

/** A pressed notice says that the service knows something newer: also the second one of the same kind. */
export function usePushNotificationRefetch(options: PushNotificationRefetch): void {
	const { pushNotificationType } = options;
	const navigation = useNavigation();
	const latest = useLatest(options);
	useEffect(() => {
		if (!pushNotificationType) return;
		// A failure is told by the query itself.
		latest.current.refetch().catch(() => undefined);
		navigation.setParams({ pushNotificationType: undefined } as object);
	}, [pushNotificationType, navigation]);
}
