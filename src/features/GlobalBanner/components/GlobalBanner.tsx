import { useIntl } from "react-intl";
import { View } from "react-native";
import { commonMessages } from "@/intl";
import type { BannerData } from "@/providers/GlobalBanner";
import { ActionLabel, buildThemedStyles, IconButton, PressableRow, Text } from "@/tessaline";
import { GlobalBannerIcon } from "./GlobalBannerIcon";

interface GlobalBannerProps
	extends Pick<BannerData, "title" | "content" | "summary" | "severity" | "action" | "onDismiss"> {
	shouldTruncateContent?: boolean;
	/** For a press anywhere except on the action and the cross. */
	onPress?: () => void;
}

export function GlobalBanner({
	title,
	content,
	summary,
	severity,
	action,
	shouldTruncateContent = false,
	onDismiss,
	onPress,
}: GlobalBannerProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isOneLine = Boolean(summary);
	const layout = isOneLine
		? {
				banner: styles.oneLineBanner,
				pressableTexts: styles.oneLineTexts,
				action: styles.oneLineAction,
			}
		: { banner: styles.tallBanner, pressableTexts: styles.tallTexts, action: styles.tallAction };
	const text = summary ?? content;
	const maxContentLines = shouldTruncateContent ? 3 : undefined;
	const iconAndTexts = (
		<>
			<GlobalBannerIcon severity={severity} />
			<View style={styles.texts}>
				{title ? <Text emphasis="strong">{title}</Text> : null}
				{text ? (
					<Text
						level="textSupporting"
						maxLines={isOneLine ? "single" : maxContentLines}
						selectable={false}
						testID="content"
					>
						{text}
					</Text>
				) : null}
			</View>
		</>
	);
	return (
		<View accessibilityRole="alert" style={styles.banner}>
			<View style={layout.banner}>
				{onPress ? (
					<PressableRow onPress={onPress} style={layout.pressableTexts}>
						{iconAndTexts}
					</PressableRow>
				) : (
					<View style={styles.tallTexts}>{iconAndTexts}</View>
				)}
				{action ? (
					<PressableRow
						onPress={action.onPress}
						hitSlop={8}
						testID="global-banner-action"
						style={layout.action}
					>
						<ActionLabel variation="subtle" align="start">{`${action.label} →`}</ActionLabel>
					</PressableRow>
				) : null}
			</View>
			{onDismiss ? (
				<View style={styles.cross}>
					<IconButton
						name="cross"
						color="greyBlue"
						accessibilityLabel={formatMessage(commonMessages.dismiss)}
						testID="global-banner-dismiss"
						onPress={onDismiss}
					/>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	banner: { flexDirection: "row", alignItems: "flex-start" },
	tallBanner: {
		flex: 1,
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
	},
	oneLineBanner: {
		flex: 1,
		flexDirection: "row",
		alignItems: "center",
		minHeight: 44,
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
	},
	oneLineTexts: {
		flex: 1,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
	},
	oneLineAction: { minHeight: 44, justifyContent: "center" },
	tallTexts: { flexDirection: "row", alignItems: "flex-start", gap: tokens["space-slim"] },
	texts: { flex: 1, paddingTop: tokens["space-smallest"] },
	// Aligned with the texts, right of the icon.
	tallAction: {
		alignSelf: "flex-start",
		marginLeft: tokens["base-unit"] + 2 * tokens["space-smaller"] + tokens["space-slim"],
		paddingTop: tokens["space-small"],
	},
	cross: { width: tokens["space-largest"] },
}));
