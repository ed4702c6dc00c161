import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { MoreItemList } from "@/features/More/forScreens";
import { commonMessages } from "@/intl";
import { Banner, buildThemedStyles, Divider, Heading } from "@/tessaline";
import { useTrackOnFocus } from "../../hooks/useTrackOnFocus";
import { PosEvent } from "../../utils/posEvents";
import { messages } from "./messages";
import { usePOSSettingsItems } from "./usePOSSettingsItems";

interface POSSettingsProps {
	isAccountAdmin: boolean;
	/** The user isn't cached yet. */
	loading: boolean;
	hasError: boolean;
}

/** What the other layouts list under "More", as far as a point of sale has it. */
export function POSSettings({ isAccountAdmin, loading, hasError }: POSSettingsProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { regularItems, logoutItem } = usePOSSettingsItems({ isAccountAdmin });
	useTrackOnFocus(PosEvent.ViewedSettings);
	return (
		<View style={styles.screen}>
			{hasError ? <Banner type="error">{formatMessage(commonMessages.defaultError)}</Banner> : null}
			<ScrollView contentContainerStyle={styles.content}>
				<Heading level="title">{formatMessage(messages.title)}</Heading>
				<MoreItemList menuItems={regularItems} loading={loading} />
				<Divider />
				<MoreItemList menuItems={[loading ? { loading: true } : logoutItem]} loading={false} />
			</ScrollView>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: {
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-extravagant"],
	},
}));
