import { NotificationCard } from "@/components/NotificationCard";
import { useInvalidDeepLinkToast } from "@/features/Home";
import { usePushNotificationSetup } from "@/hooks/usePushNotificationSetup";

/** What reaches a signed-in person while the app is open, whatever screen he sees. */
export function SignedInNews() {
	usePushNotificationSetup();
	useInvalidDeepLinkToast();
	return <NotificationCard />;
}
