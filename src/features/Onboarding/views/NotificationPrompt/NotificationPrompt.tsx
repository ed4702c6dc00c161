import { useContext, useEffect } from "react";
import { useIntl } from "react-intl";
import { Platform, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useOpenApp } from "@/features/SetupWizard";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { SessionContext } from "@/providers/Session";
import { Button, buildThemedStyles, tokens } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { PushNotification } from "@/utils/notifications";
import { requestNotificationPermission } from "@/utils/permissions";
import { MovingPicture } from "../../components/MovingPicture";
import { useLineBreaks } from "../../hooks/useLineBreaks";
import { useTrackingEvents } from "../../hooks/useTrackingEvents";
import { FullCarouselSlide } from "./FullCarouselSlide";
import { messages } from "./messages";
import { notificationsPicture } from "./picture";
import { useNotificationPromptState } from "./useNotificationPromptState";

const stay = () => undefined;

/** Asks once for permission to show notifications. Either answer leads to the tabs. */
export function NotificationPrompt() {
	const { formatMessage } = useIntl();
	const breakLines = useLineBreaks();
	const { bottom } = useSafeAreaInsets();
	const styles = useStyles();
	const { session } = useContext(SessionContext);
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
	useHardwareBackButton(stay);

	const ask = async () => {
		trackClickedEnableNotificationsButton();
		const answer = await requestNotificationPermission();
		if (answer === "denied") trackDisabledNotificationPermissions();
		if (answer !== "granted") return;
		trackEnabledNotificationPermissions();
		if (Platform.OS === "ios" && session)
			PushNotification.subscribeSessionUserForNotifications(session).catch(recordError);
	};
	const [answer, isAnswering] = useOneAtATime(async (question: () => unknown) => {
		try {
			await question();
		} catch (error) {
			// The phone couldn't ask: the owner goes on anyway.
			recordError(error);
		}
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
				loading={isAnswering}
				onPress={() => void answer(ask)}
			/>
			<Button
				label={formatMessage(messages.disableNotificationsButton)}
				accessibilityLabel={formatMessage(messages.disableNotificationsAccessibilityLabel)}
				variation="cancel"
				type="tertiary"
				onPress={() => void answer(trackClickedNotRightNowButton)}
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
