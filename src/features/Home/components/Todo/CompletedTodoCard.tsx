import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";

export function CompletedTodoCard() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.card}>
			<Text emphasis="strong" variation="subdued" align="center">
				{`${formatMessage(messages.caughtUp)}\n${formatMessage(messages.coffee)}`}
			</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		alignItems: "center",
		gap: tokens["space-base"],
		paddingVertical: tokens["space-largest"],
		paddingHorizontal: tokens["space-small"],
		borderRadius: tokens["radius-larger"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
