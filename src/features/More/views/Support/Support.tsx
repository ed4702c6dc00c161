import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { screenSharing } from "@/platform/screenSharing";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	ActionItem,
	ActionItemGroup,
	buildThemedStyles,
	Card,
	type ColorName,
	Text,
} from "@/tessaline";
import { APP_HELP_CENTRE, BRISKO_TAP_TO_PAY_HELP_CENTER, YOUTUBE_TUTORIALS } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";
import { SupportChatActionItem } from "./SupportChatActionItem";
import { useCobrowse } from "./useCobrowse";
import { useCopyDeviceDiagnosticsToClipboard } from "./useCopyDeviceDiagnosticsToClipboard";

/** All the ways to get help. */
export function Support() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const tabsHeight = useBottomTabsTotalHeight();
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const isPointOfSale = can("viewMobilePOSPilot");
	const canShareScreen = flagEnabled(FLAGS.CobrowseMobileAccess) && screenSharing.isAvailable();
	const { initializeCobrowse, isCobrowseSessionActive, endCobrowseSession } = useCobrowse();
	const { copyDeviceDiagnosticsToClipboard } = useCopyDeviceDiagnosticsToClipboard(
		formatMessage(messages.copiedToClipboard),
	);
	return (
		<ScrollView
			style={styles.screen}
			contentContainerStyle={{ paddingBottom: tabsHeight + QUICK_CREATE_SAFE_AREA }}
		>
			<Card>
				<ActionItemGroup>
					<SupportChatActionItem />
					<Row
						title="helpCentreTitle"
						text={isPointOfSale ? "helpCentreMessagePOSPilot" : "helpCentreMessage"}
						icon="link"
						onPress={() =>
							void openExternalUrl({
								url: isPointOfSale ? BRISKO_TAP_TO_PAY_HELP_CENTER : APP_HELP_CENTRE,
							})
						}
					/>
					{isPointOfSale ? null : (
						<Row
							title="videoTutorialsTitle"
							text="videoTutorialsMessage"
							icon="link"
							onPress={() => void openExternalUrl({ url: YOUTUBE_TUTORIALS })}
						/>
					)}
					<Row
						title="shareDeviceDiagnosticsTitle"
						text="shareDeviceDiagnosticsMessage"
						icon="paperclip"
						onPress={() => void copyDeviceDiagnosticsToClipboard()}
					/>
					{canShareScreen && !isCobrowseSessionActive ? (
						<Row
							title="shareScreenTitle"
							text="shareScreenMessage"
							icon="presentation"
							onPress={() => void initializeCobrowse()}
						/>
					) : null}
					{canShareScreen && isCobrowseSessionActive ? (
						<View style={styles.sharingRow}>
							<Row
								title="endShareScreenTitle"
								text="endShareScreenMessage"
								icon="presentation"
								iconColour="destructive"
								onPress={endCobrowseSession}
							/>
						</View>
					) : null}
				</ActionItemGroup>
			</Card>
		</ScrollView>
	);
}

interface RowProps {
	title: keyof typeof messages;
	text: keyof typeof messages;
	icon: "link" | "paperclip" | "presentation";
	iconColour?: ColorName;
	onPress: () => void;
}

function Row({ title, text, icon, iconColour, onPress }: RowProps) {
	const { formatMessage } = useIntl();
	return (
		<ActionItem
			title={formatMessage(messages[title])}
			actionIcon={icon}
			actionIconColour={iconColour}
			onPress={onPress}
		>
			<Text level="textSupporting">{formatMessage(messages[text])}</Text>
		</ActionItem>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, paddingTop: tokens["space-small"] },
	sharingRow: { backgroundColor: tokens["color-critical--surface"] },
}));
