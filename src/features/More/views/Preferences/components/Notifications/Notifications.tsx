import { useIntl } from "react-intl";
import { View } from "react-native";
import type { PushNotificationSettings } from "@/hooks/usePushNotificationsData";
import { ActivityIndicator, Banner, Button, buildThemedStyles, Switch, Text } from "@/tessaline";
import { openPermissionSettings, requestNotificationPermission } from "@/utils/permissions";
import { messages } from "./messages";
import { usePushNotificationPermissions } from "./usePushNotificationPermissions";

const NOTIFICATION_TYPES = [
	"scheduleChange",
	"workSummary",
	"activeTimer",
	"clientMessage",
	"newRequest",
	"newOnlineBookingSubmission",
	"clientViewedQuote",
	"clientApprovedQuote",
] as const;

interface NotificationsProps {
	settings: PushNotificationSettings;
	/** Until then nothing can be changed, since a change would also save the other settings, which aren't known yet. */
	areSettingsLoaded: boolean;
	onValueChange: (change: Partial<PushNotificationSettings>) => void;
	loading: boolean;
	/** Saving the last change failed. */
	error: boolean;
	/** The phone shows no notifications, and only its settings can change that. */
	notificationsDisabled: boolean;
	/** The phone shows no notifications, but the app may still ask for the permission. */
	notificationsDenied: boolean;
}

/** The user's notifications, on all phones. */
export function Notifications({
	settings,
	areSettingsLoaded,
	onValueChange,
	loading,
	error,
	notificationsDisabled,
	notificationsDenied,
}: NotificationsProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const permissions = usePushNotificationPermissions();
	const openPermissionRequest = () => {
		if (notificationsDenied) requestNotificationPermission().catch(openPermissionSettings);
		else openPermissionSettings();
	};
	const areBlockedByPhone = notificationsDisabled || notificationsDenied;
	return (
		<View>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.info)}
			</Text>
			{areBlockedByPhone ? (
				<View style={styles.permission}>
					<Text>{formatMessage(messages.notificationsDisabledWarning)}</Text>
					<Button
						label={formatMessage(
							notificationsDenied
								? messages.enableNotificationsButton
								: messages.viewDeviceSettingsLabel,
						)}
						type="secondary"
						onPress={openPermissionRequest}
					/>
				</View>
			) : null}
			{error ? (
				<View style={styles.error}>
					<Banner type="error">{formatMessage(messages.updateError)}</Banner>
				</View>
			) : null}
			<View style={styles.switches}>
				{NOTIFICATION_TYPES.filter((type) => permissions[type]).map((type) => (
					<Switch
						key={type}
						label={formatMessage(messages[type])}
						value={areSettingsLoaded && !areBlockedByPhone && settings[type]}
						disabled={!areSettingsLoaded || areBlockedByPhone}
						onValueChange={(isOn) => onValueChange({ [type]: isOn })}
					/>
				))}
				{loading && !areSettingsLoaded ? (
					<View style={styles.loading}>
						<ActivityIndicator accessibilityLabel={formatMessage(messages.loadingA11YLabel)} />
					</View>
				) : null}
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	permission: { gap: tokens["space-base"], marginVertical: tokens["space-large"] },
	error: { marginVertical: tokens["space-base"] },
	switches: { marginTop: tokens["space-small"] },
	loading: {
		position: "absolute",
		inset: 0,
		alignItems: "center",
		justifyContent: "center",
	},
}));
