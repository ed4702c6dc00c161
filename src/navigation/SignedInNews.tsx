import { useEffect } from "react";
import { NotificationCard } from "@/components/NotificationCard";
import { useInvalidDeepLinkToast } from "@/features/Home";
import { usePushNotificationSetup } from "@/hooks/usePushNotificationSetup";
import { orientation } from "@/platform/orientation";

/** What reaches a signed-in person while the app is open, whatever screen he sees. */
export function SignedInNews() {
	usePushNotificationSetup();
	useInvalidDeepLinkToast();
	// The landing has locked it.
	useEffect(() => orientation.unlock(), []);
	return <NotificationCard />;
}
