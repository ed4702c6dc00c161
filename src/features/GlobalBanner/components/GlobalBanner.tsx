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
	const texts = (
		<>
			<GlobalBannerIcon severity={severity} />
			<View style={styles.texts}>
				{title ? <Text emphasis="strong">{title}</Text> : null}
				{summary || content ? (
					<Text
						level="textSupporting"
						maxLines={summary ? "single" : shouldTruncateContent ? 3 : undefined}
						selectable={false}
						testID="content"
					>
						{summary ?? content}
					</Text>
				) : null}
			</View>
		</>
	);
	return (
		<View accessibilityRole="alert" style={styles.banner}>
			<View style={summary ? styles.line : styles.column}>
				{onPress ? (
					<PressableRow onPress={onPress} style={summary ? styles.rowOfLine : styles.row}>
						{texts}
					</PressableRow>
				) : (
					<View style={styles.row}>{texts}</View>
				)}
				{action ? (
					<PressableRow
						onPress={action.onPress}
						hitSlop={8}
						testID="global-banner-action"
						style={summary ? styles.actionOfLine : styles.action}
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
	column: {
		flex: 1,
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
	},
	line: {
		flex: 1,
		flexDirection: "row",
		alignItems: "center",
		minHeight: 44,
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
	},
	rowOfLine: { flex: 1, flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
	actionOfLine: { minHeight: 44, justifyContent: "center" },
	row: { flexDirection: "row", alignItems: "flex-start", gap: tokens["space-slim"] },
	texts: { flex: 1, paddingTop: tokens["space-smallest"] },
	// Aligned with the texts, right of the icon.
	action: {
		alignSelf: "flex-start",
		marginLeft: tokens["base-unit"] + 2 * tokens["space-smaller"] + tokens["space-slim"],
		paddingTop: tokens["space-small"],
	},
	cross: { width: tokens["space-largest"] },
}));
