import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Heading } from "@/tessaline";
import { LocationTimers } from "./components/LocationTimers";
import { Notifications } from "./components/Notifications";
import { messages } from "./messages";

function useLocationTimersVisibility(): boolean {
	const { can } = useAuthorize();
	return useAccountContext().account.locationTimersEnabled && can("manageLocationTimers");
}

/** This phone's settings for location timers and notifications. */
export function Preferences() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const hasLocationTimers = useLocationTimersVisibility();
	const tabsHeight = useBottomTabsTotalHeight();
	return (
		<ScrollView
			style={styles.screen}
			contentContainerStyle={[
				styles.content,
				{ paddingBottom: tabsHeight + QUICK_CREATE_SAFE_AREA },
			]}
		>
			<NavigationHeader title={formatMessage(messages.title)} />
			{hasLocationTimers ? <LocationTimers /> : null}
			<View style={styles.notifications}>
				<Heading level="subHeading">{formatMessage(messages.notificationsTitle)}</Heading>
				<Notifications />
			</View>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { padding: tokens["space-base"], gap: tokens["space-largest"] },
	notifications: { gap: tokens["space-small"] },
}));
