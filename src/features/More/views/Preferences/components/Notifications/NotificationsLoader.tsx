import { useIntl } from "react-intl";
import { Platform } from "react-native";
import { ErrorFallback } from "@/components/ErrorFallback";
import { ErrorBanner } from "@/components/LoadAndError";
import { usePushNotificationsData } from "@/hooks/usePushNotificationsData";
import { navigateAwayFromError } from "@/navigation/routes";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import { showToast, useOnMount } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { useNotificationStatus } from "@/utils/notifications";
import { requestNotificationPermission } from "@/utils/permissions";
import { messages } from "./messages";
import { Notifications } from "./Notifications";

export function NotificationsLoader() {
	const { user } = useUserContext();
	const { formatMessage } = useIntl();
	const userId = useEncodedUserId();
	const data = usePushNotificationsData(userId, () =>
		showToast({ message: formatMessage(messages.updateError), bottomTabsVisible: true }),
	);
	const { notificationsDisabled, notificationsDenied } = useNotificationStatus();
	useOnMount(() => {
		// The status updates by itself when the user returns from the phone's dialog.
		if (Platform.OS === "android") requestNotificationPermission().catch(() => undefined);
	});

	const isOffline = !data.areSettingsLoaded && isNetworkFailure(data.error);
	if (data.queryError && !data.areSettingsLoaded && !isOffline)
		return <ErrorFallback onRetry={() => navigateAwayFromError(user.admin)} />;
	return (
		<>
			{isOffline ? <ErrorBanner error={data.error} onRetry={data.refetch} /> : null}
			<Notifications
				settings={data.settings}
				areSettingsLoaded={data.areSettingsLoaded}
				onValueChange={data.onUpdateSettings}
				loading={data.loading}
				error={data.mutationError}
				notificationsDisabled={notificationsDisabled}
				notificationsDenied={notificationsDenied}
			/>
		</>
	);
}
