import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "./messages";

interface ClientContactItemProps {
	label: string;
	/** The number or the address. */
	info: string;
	/** The label of the star. Without it, there is no star. */
	primaryLabel?: string;
	onPress: () => void;
	onLongPress: () => void;
}

/** A client's number or address. A tap shows its actions, and a long press copies it. */
export function ClientContactItem({
	label,
	info,
	primaryLabel,
	onPress,
	onLongPress,
}: ClientContactItemProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<PressableRow
			testID="contactItem"
			accessibilityLabel={[label, info, primaryLabel].filter(Boolean).join(", ")}
			accessibilityHint={formatMessage(messages.contactDetailOptionsA11yHint)}
			onPress={onPress}
			onLongPress={onLongPress}
			style={styles.item}
		>
			<Text level="textSupporting" variation="subdued" selectable={false}>
				{label}
			</Text>
			<View style={styles.info}>
				<View style={styles.text}>
					<Text selectable={false}>{info}</Text>
				</View>
				{primaryLabel ? <Icon name="starFill" size="small" color="yellow" /> : null}
			</View>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	item: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-smaller"],
	},
	info: { flexDirection: "row", alignItems: "center", columnGap: tokens["space-small"] },
	text: { flexShrink: 1 },
}));
