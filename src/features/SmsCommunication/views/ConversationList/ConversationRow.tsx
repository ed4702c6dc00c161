import { useIntl } from "react-intl";
import { View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { timeSince } from "@/utils/format";
import { messages as chatMessages } from "../Conversation/components/Chat/messages";

export interface ConversationRowProps {
	/** Empty for a number that belongs to no client. */
	name: string;
	phoneNumber: string;
	message: string;
	/** Missing if the conversation has no text. */
	timestamp?: string;
	showImageIcon: boolean;
	/** The message didn't reach the contact. */
	hasFailed: boolean;
	isUnread: boolean;
	unreadLabel: string;
}

/** Prevents line breaks at spaces and after hyphens. */
const preventLineBreaks = (text: string) =>
	text.replaceAll(" ", "\u00a0").replaceAll("-", "-\u2060");

/** The contact, the newest text and its time. */
export function ConversationRow({
	name,
	phoneNumber,
	message,
	timestamp,
	showImageIcon,
	hasFailed,
	isUnread,
	unreadLabel,
}: ConversationRowProps) {
	const styles = useStyles();
	const { formatMessage, locale } = useIntl();
	return (
		<View style={styles.row}>
			<View style={styles.line}>
				<View style={styles.text}>
					<Text maxLines="small">
						<Text emphasis="strong">{name || phoneNumber}</Text>
						{name ? (
							// A number that doesn't fit beside the name moves below it as a whole.
							<Text variation="subdued">{` • ${preventLineBreaks(phoneNumber)}`}</Text>
						) : null}
					</Text>
				</View>
				{isUnread ? <View accessibilityLabel={unreadLabel} style={styles.unreadDot} /> : null}
			</View>
			<View style={styles.line}>
				{showImageIcon ? <Icon name="image" size="small" color="greyBlueDark" /> : null}
				<View style={styles.text}>
					<Text
						maxLines="single"
						variation={isUnread ? undefined : "subdued"}
						emphasis={isUnread ? "strong" : undefined}
					>
						{message}
					</Text>
				</View>
			</View>
			{hasFailed ? (
				<Text level="textSupporting" variation="destructive">
					{formatMessage(chatMessages.failedMessageFooter)}
				</Text>
			) : null}
			{timestamp ? (
				<Text level="textSupporting" variation="subdued">
					{timeSince(timestamp, getLocale(locale))}
				</Text>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { gap: tokens["space-smallest"] },
	line: { flexDirection: "row", alignItems: "center", gap: tokens["space-smaller"] },
	text: { flex: 1 },
	unreadDot: {
		width: tokens["space-small"],
		height: tokens["space-small"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-critical"],
	},
}));
