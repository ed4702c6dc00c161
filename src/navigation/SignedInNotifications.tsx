import { useEffect } from "react";
import { NotificationCard } from "@/components/NotificationCard";
import { useInvalidDeepLinkToast } from "@/features/Home";
import { usePushNotificationSetup } from "@/hooks/usePushNotificationSetup";
import { orientation } from "@/platform/orientation";

/** The notifications and messages that a signed-in user receives on any screen while the app is open. */
export function SignedInNotifications() {
	usePushNotificationSetup();
	useInvalidDeepLinkToast();
	// The landing screen has locked the orientation.
	useEffect(() => orientation.unlock(), []);
	return <NotificationCard />;
}
