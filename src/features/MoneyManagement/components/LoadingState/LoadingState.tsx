import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { buildThemedStyles, useAnnouncement } from "@/tessaline";
import { messages } from "./messages";

/** Dims what it lies on and takes its touches, for as long as something runs there. */
export function LoadingState() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const words = formatMessage(messages.loadingCardActivation);
	useAnnouncement(words);
	return (
		<View accessible accessibilityLabel={words} style={[StyleSheet.absoluteFill, styles.layer]} />
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	layer: {
		zIndex: tokens["elevation-modal"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
}));
