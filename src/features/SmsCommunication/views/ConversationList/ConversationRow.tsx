import { useIntl } from "react-intl";
import { View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { timeSince } from "@/utils/format";
import { messages as chatMessages } from "../Conversation/components/Chat/messages";

interface ConversationRowProps {
	/** Empty for a number that belongs to no client. */
	name: string;
	phoneNumber: string;
	message: string;
	timestamp?: string;
	showImageIcon: boolean;
	/** The message didn't reach the contact. */
	hasFailed: boolean;
	isUnread: boolean;
	unreadLabel: string;
}

/** Prevents line breaks at spaces and after hyphens. */
const inOneLine = (text: string) => text.replaceAll(" ", "\u00a0").replaceAll("-", "-\u2060");

/** The contact, the newest text and its time. */
export function ConversationRow(props: ConversationRowProps) {
	const { name, phoneNumber, message, timestamp, showImageIcon, isUnread, unreadLabel } = props;
	const styles = useStyles();
	const { formatMessage, locale } = useIntl();
	return (
		<View style={styles.row}>
			<View style={styles.line}>
				<View style={styles.who}>
					<Text maxLines="small">
						<Text emphasis="strong">{name || phoneNumber}</Text>
						{name ? (
							// A number that doesn't fit beside the name moves below it as a whole.
							<Text variation="subdued">{` • ${inOneLine(phoneNumber)}`}</Text>
						) : null}
					</Text>
				</View>
				{isUnread ? <View accessibilityLabel={unreadLabel} style={styles.dot} /> : null}
			</View>
			<View style={styles.line}>
				{showImageIcon ? <Icon name="image" size="small" color="greyBlueDark" /> : null}
				<View style={styles.who}>
					<Text
						maxLines="single"
						variation={isUnread ? undefined : "subdued"}
						emphasis={isUnread ? "strong" : undefined}
					>
						{message}
					</Text>
				</View>
			</View>
			{props.hasFailed ? (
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
	who: { flex: 1 },
	dot: {
		width: tokens["space-small"],
		height: tokens["space-small"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-critical"],
	},
}));
