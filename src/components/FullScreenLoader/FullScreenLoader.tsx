import { useIntl } from "react-intl";
import { View } from "react-native";
import { ActivityIndicator, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";

/** Covers the whole screen while something must not be interrupted. */
export function FullScreenLoader({ text }: { text?: string }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View
			accessible
			accessibilityRole="progressbar"
			accessibilityLabel={text ?? formatMessage(messages.loadingA11yLabel)}
			style={styles.mask}
		>
			<ActivityIndicator />
			{text ? <Text align="center">{text}</Text> : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	mask: {
		position: "absolute",
		top: 0,
		left: 0,
		width: "100%",
		height: "100%",
		zIndex: tokens["elevation-modal"],
		elevation: tokens["elevation-modal"],
		padding: tokens["space-base"],
		justifyContent: "center",
		gap: tokens["space-small"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
}));
