/*
 * Shows the notification question as a full screen and leads both buttons through one path. A
 * press runs its own handler inside `leaveAfter`, then the answer is stored and `openApp` is
 * awaited, even if the handler threw. The accepting handler asks for the permission and subscribes
 * only when it is granted, while the declining one only tracks the press.
 */
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useOpenApp } from "@/features/SetupWizard";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { Button, buildThemedStyles, tokens } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { requestNotificationPermission } from "@/utils/permissions";
import { MovingPicture } from "../../components/MovingPicture";
import { useLineBreaks } from "../../hooks/useLineBreaks";
import { useSubscribeToNotifications } from "../../hooks/useSubscribeToNotifications";
import { useTrackingEvents } from "../../hooks/useTrackingEvents";
import { FullCarouselSlide } from "./FullCarouselSlide";
import { messages } from "./messages";
import { notificationsPicture } from "./picture";
import { useNotificationPromptState } from "./useNotificationPromptState";

/**
 * Stands outside the component so that its identity stays the same from one render to the next.
 */
const ignoreBackButton = () => undefined;

/** Asks once for permission to show notifications. Either answer leads to the tabs. */
export function NotificationPrompt() {
	const { formatMessage } = useIntl();
	const breakLines = useLineBreaks();
	const { bottom } = useSafeAreaInsets();
	const styles = useStyles();
	const subscribeToNotifications = useSubscribeToNotifications();
	const { setUserSeenNotificationPrompt } = useNotificationPromptState();
	const openApp = useOpenApp();
	const {
		trackViewedNotificationPromptScreen,
		trackClickedEnableNotificationsButton,
		trackClickedNotRightNowButton,
		trackEnabledNotificationPermissions,
		trackDisabledNotificationPermissions,
	} = useTrackingEvents();
	useEffect(() => trackViewedNotificationPromptScreen(), [trackViewedNotificationPromptScreen]);
	useHardwareBackButton(ignoreBackButton);

	// A failed permission request isn't caught here. It rejects into `leaveAfter`, which records
	// the error and still moves on.
	const askForPermission = async () => {
		trackClickedEnableNotificationsButton();
		const permission = await requestNotificationPermission();
		// An answer other than "granted" ends here without a subscription, but only "denied" is
		// tracked as disabled.
		if (permission === "denied") trackDisabledNotificationPermissions();
		if (permission !== "granted") return;
		trackEnabledNotificationPermissions();
		subscribeToNotifications();
	};
	// Takes the pressed button's handler as its argument, so both buttons share one exit. The
	// `await` waits for the permission request, and passes straight on for the tracking call,
	// which may return no promise.
	const [leaveAfter, isLeaving] = useOneAtATime(async (handlePress: () => unknown) => {
		try {
			await handlePress();
		} catch (error) {
			// The phone couldn't ask: the owner goes on anyway.
			recordError(error);
		}
		// Stored before the app opens, so that the prompt already counts as answered by then.
		setUserSeenNotificationPrompt();
		await openApp();
	});

	return (
		<View
			testID="notification-prompt"
			style={[styles.screen, { paddingBottom: bottom + tokens["space-base"] }]}
		>
			<NavigationHeader withLogoHeader showBriskoAiIcon={false} />
			<FullCarouselSlide
				content={<MovingPicture parts={notificationsPicture} />}
				headline={formatMessage(messages.notificationPromptHeaderTitle)}
				description={breakLines(formatMessage(messages.notificationPromptDescription))}
			/>
			<Button
				label={formatMessage(messages.enableNotificationsButton)}
				accessibilityLabel={formatMessage(messages.enableNotificationsAccessibilityLabel)}
				loading={isLeaving}
				onPress={() => void leaveAfter(askForPermission)}
			/>
			<Button
				label={formatMessage(messages.disableNotificationsButton)}
				accessibilityLabel={formatMessage(messages.disableNotificationsAccessibilityLabel)}
				variation="cancel"
				type="tertiary"
				onPress={() => void leaveAfter(trackClickedNotRightNowButton)}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: {
		flex: 1,
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
