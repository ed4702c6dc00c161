import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { buildThemedStyles, useAnnouncement } from "@/tessaline";
import { messages } from "./messages";

/** Dims the content below it and blocks touches while something loads there. */
export function LoadingState() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const loadingText = formatMessage(messages.loadingCardActivation);
	useAnnouncement(loadingText);
	return (
		<View
			accessible
			accessibilityLabel={loadingText}
			style={[StyleSheet.absoluteFill, styles.dimmedLayer]}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	dimmedLayer: {
		zIndex: tokens["elevation-modal"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
}));
