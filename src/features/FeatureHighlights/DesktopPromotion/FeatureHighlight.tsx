import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { messages } from "./messages";

const highlights = [
	messages.firstFeatureHighlight,
	messages.secondFeatureHighlight,
	messages.thirdFeatureHighlight,
	messages.fourthFeatureHighlight,
];

/** What the edition for computers has beyond this one. */
export function FeatureHighlight() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.block}>
			<Text>{formatMessage(messages.desktopPromotionSubText)}</Text>
			<View style={styles.rows}>
				{highlights.map((message) => (
					<FeatureHighlightText key={message.id} text={formatMessage(message)} />
				))}
			</View>
			<Text emphasis="strong">{formatMessage(messages.desktopPromotionMessage)}</Text>
		</View>
	);
}

function FeatureHighlightText({ text }: { text: string }) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<Icon name="checkmark" color="interactive" />
			<View style={styles.text}>
				<Text level="textSupporting" emphasis="strong">
					{text}
				</Text>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	block: { gap: tokens["space-base"] },
	rows: { gap: tokens["space-small"] },
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	text: { flex: 1 },
}));
