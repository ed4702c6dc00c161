import { useIntl } from "react-intl";
import { View } from "react-native";
import type { PushNotificationSettings } from "@/hooks/usePushNotificationsData";
import { ActivityIndicator, Banner, Button, buildThemedStyles, Switch, Text } from "@/tessaline";
import { openPermissionSettings, requestNotificationPermission } from "@/utils/permissions";
import { messages } from "./messages";
import { usePushNotificationPermissions } from "./usePushNotificationPermissions";

const KINDS = [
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
	/** The stored settings are loaded; before that, a change would save guesses with it. */
	isKnown: boolean;
	onValueChange: (change: Partial<PushNotificationSettings>) => void;
	loading: boolean;
	/** Saving the last change failed. */
	error: boolean;
	notificationsDisabled: boolean;
	/** The phone can still ask. */
	notificationsDenied: boolean;
}

/** The user's notifications, on all phones. */
export function Notifications({
	settings,
	isKnown,
	onValueChange,
	loading,
	error,
	notificationsDisabled,
	notificationsDenied,
}: NotificationsProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const permissions = usePushNotificationPermissions();
	const isPhoneSilent = notificationsDisabled || notificationsDenied;
	return (
		<View>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.info)}
			</Text>
			{isPhoneSilent ? (
				<View style={styles.silent}>
					<Text>{formatMessage(messages.notificationsDisabledWarning)}</Text>
					<Button
						label={formatMessage(
							notificationsDenied
								? messages.enableNotificationsButton
								: messages.viewDeviceSettingsLabel,
						)}
						type="secondary"
						onPress={() => {
							if (notificationsDenied)
								requestNotificationPermission().catch(openPermissionSettings);
							else openPermissionSettings();
						}}
					/>
				</View>
			) : null}
			{error ? (
				<View style={styles.error}>
					<Banner type="error">{formatMessage(messages.updateError)}</Banner>
				</View>
			) : null}
			<View style={styles.kinds}>
				{KINDS.filter((kind) => permissions[kind]).map((kind) => (
					<Switch
						key={kind}
						label={formatMessage(messages[kind])}
						value={isKnown && !isPhoneSilent && settings[kind]}
						disabled={!isKnown || isPhoneSilent}
						onValueChange={(isOn) => onValueChange({ [kind]: isOn })}
					/>
				))}
				{loading && !isKnown ? (
					<View style={styles.loading}>
						<ActivityIndicator accessibilityLabel={formatMessage(messages.loadingA11YLabel)} />
					</View>
				) : null}
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	silent: { gap: tokens["space-base"], marginVertical: tokens["space-large"] },
	error: { marginVertical: tokens["space-base"] },
	kinds: { marginTop: tokens["space-small"] },
	loading: {
		position: "absolute",
		inset: 0,
		alignItems: "center",
		justifyContent: "center",
	},
}));
