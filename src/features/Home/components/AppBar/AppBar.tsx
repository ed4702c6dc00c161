import { format } from "date-fns/format";
import { memo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { BriskoAIButton, NavigationHeader } from "@/components/NavigationHeader";
import { getLocale } from "@/hooks/useAccountFormats";
import { useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Text, useFreeSpace } from "@/tessaline";
import { ActivityFeedBell } from "./ActivityFeedBell";
import { ConversationListButton } from "./ConversationListButton";

/** The home screen's header: today's date, and buttons for what has come in. */
export const AppBar = memo(function AppBar() {
	return (
		<NavigationHeader
			leading={TodaysDate}
			action={HeaderButtons}
			withStickyOverviewHeader
			withoutBackButton
		/>
	);
});

function TodaysDate() {
	const { locale: language } = useIntl();
	const today = useToday();
	const styles = useStyles();
	const locale = getLocale(language);
	// On the smallest phones three icons leave room for a short month only.
	const month = useFreeSpace().width < 360 ? "MMM" : "MMMM";
	const pattern = locale.code === "en-US" ? `EEEE, ${month}\u00a0do` : `EEEE, d 'de' ${month}`;
	return (
		<View style={styles.date}>
			<Text variation="subdued" level="textSupporting">
				{format(today, pattern, { locale })}
			</Text>
		</View>
	);
}

function HeaderButtons() {
	const { can } = useAuthorize();
	const styles = useStyles();
	return (
		<View style={styles.buttons}>
			{can("viewMessageCenterMessages") ? <ConversationListButton /> : null}
			{can("viewActivityFeed") ? <ActivityFeedBell /> : null}
			<BriskoAIButton />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	// With the header's own margin, aligned with the content's left edge.
	date: { flexShrink: 1, paddingLeft: tokens["space-base"] - tokens["space-smaller"] },
	buttons: { flexDirection: "row" },
}));
