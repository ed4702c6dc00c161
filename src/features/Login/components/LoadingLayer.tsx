import { useIntl } from "react-intl";
import { View } from "react-native";
import { ActivityIndicator, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "../messages";

/** Lies over the whole screen while another app asks the person something. */
export function LoadingLayer() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View
			accessible
			accessibilityRole="progressbar"
			accessibilityLabel={formatMessage(messages.loadingItem)}
			style={styles.layer}
		>
			<ActivityIndicator />
			<Text align="center">{formatMessage(messages.loadingItem)}</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	layer: {
		position: "absolute",
		top: 0,
		right: 0,
		bottom: 0,
		left: 0,
		zIndex: tokens["elevation-modal"],
		justifyContent: "center",
		gap: tokens["space-small"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
}));
