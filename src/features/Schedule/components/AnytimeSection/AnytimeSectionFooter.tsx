import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { messages } from "./messages";

interface Props {
	expanded: boolean;
	items: readonly ScheduledItem[];
	onPress?: () => void;
	includeChevron: boolean;
}

/** Says how many cards the closed list hides, and opens it. */
export function AnytimeSectionFooter({ expanded, items, onPress, includeChevron }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const hiddenItemCount = (
		<Text emphasis="strong" allowFontScaling={false} selectable={false}>
			{`+${items.length - 1}`}
		</Text>
	);
	return (
		<View testID="AnytimeSectionFooter" style={styles.footer}>
			{includeChevron ? (
				<PressableRow
					testID="moreButton"
					accessibilityLabel={expanded ? formatMessage(messages.footerCollapse) : undefined}
					accessibilityHint={expanded ? undefined : formatMessage(messages.footerExpand)}
					accessibilityState={{ expanded }}
					hitSlop={toggleHitSlop}
					onPress={onPress}
				>
					<View
						testID={expanded ? "lessButtonTextContent" : "moreButtonTextContent"}
						style={styles.row}
					>
						{expanded ? null : hiddenItemCount}
						<Icon name={expanded ? "arrowUp" : "arrowDown"} color="heading" />
					</View>
				</PressableRow>
			) : (
				hiddenItemCount
			)}
		</View>
	);
}

const toggleHitSlop = { top: 10, bottom: 10, left: 8, right: 18 };

const useStyles = buildThemedStyles((tokens) => ({
	footer: {
		justifyContent: "flex-end",
		alignItems: "center",
		paddingLeft: tokens["space-small"],
		paddingBottom: tokens["space-small"],
	},
	row: { flexDirection: "row", alignItems: "center" },
}));
