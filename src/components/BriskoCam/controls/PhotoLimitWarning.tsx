/*
 * Shows an alert with a title and a hint once the caller says that the photo limit is reached; it
 * doesn't count photos itself.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Text } from "@/tessaline";
import { messages } from "../messages";

export function PhotoLimitWarning({ visible }: { visible: boolean }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	if (!visible) return null;
	return (
		<View testID="photo-limit-warning" role="alert" style={styles.warning}>
			<Text emphasis="strong" align="center">
				{formatMessage(messages.limitTitle)}
			</Text>
			<Text align="center">{formatMessage(messages.limitMessage)}</Text>
		</View>
	);
}

/**
 * Touches pass through the warning to whatever lies beneath it.
 */
const useStyles = buildThemedStyles((tokens) => ({
	warning: {
		pointerEvents: "none",
		paddingVertical: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
	},
}));
