import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	buildThemedStyles,
	type ColorName,
	Icon,
	type IconName,
	InlineLabel,
	type InlineLabelColor,
	Text,
	Typography,
} from "@/tessaline";
import type { ActivityFeedItem } from "../../hooks/useActivityFeedData";
import { messages } from "../../messages";

interface Props {
	item: ActivityFeedItem;
	relativeTime: string;
	isPressable: boolean;
}

/** An entry's icon and texts; subdued if the entry leads nowhere. */
export function CardContent({ item, relativeTime, isPressable }: Props) {
	const styles = useStyles();
	const { preview, secondaryTitle, clientName, badgeText } = item;
	// The service names icons and colors as the design system does.
	const iconName = item.iconName as IconName | null;
	const iconColor = (item.iconColor ?? "greyBlue") as ColorName;
	const badgeColor = item.badgeColor as InlineLabelColor | null;
	const textVariation = isPressable ? undefined : "subdued";
	return (
		<>
			{iconName ? <Icon name={iconName} color={iconColor} /> : null}
			<View style={styles.texts}>
				<View style={styles.title}>
					<View style={styles.titleText}>
						<Typography fontWeight="bold" color={isPressable ? "heading" : "subdued"}>
							{`${item.performedBy} ${item.action}`}
						</Typography>
					</View>
					{item.isAlreadyRead ? null : <UnreadDot />}
				</View>
				{preview ? <Text variation={textVariation}>{preview}</Text> : null}
				{secondaryTitle ? (
					<Text italic maxLines="single" variation={textVariation}>
						{secondaryTitle}
					</Text>
				) : null}
				{clientName ? (
					<Text italic maxLines="single" variation={textVariation}>
						{clientName}
					</Text>
				) : null}
				{badgeText && badgeColor ? <InlineLabel color={badgeColor}>{badgeText}</InlineLabel> : null}
				<Text level="textSupporting" variation="textSecondary">
					{relativeTime}
				</Text>
			</View>
		</>
	);
}

function UnreadDot() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View
			role="img"
			aria-label={formatMessage(messages.alertDotA11YLabel)}
			style={styles.unreadDot}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	texts: { flex: 1, gap: tokens["space-smaller"] },
	title: { flexDirection: "row", gap: tokens["space-small"] },
	titleText: { flex: 1 },
	unreadDot: {
		width: 10,
		height: 10,
		marginTop: tokens["space-smaller"] + tokens["space-smallest"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-critical"],
	},
}));
