import { View } from "react-native";
import { ActivityIndicator } from "../ActivityIndicator";
import { useTessalineI18n } from "../i18n";
import { buildThemedStyles } from "../theme";

const useStyles = buildThemedStyles((tokens) => ({
	mask: {
		position: "absolute",
		top: 0,
		left: 0,
		zIndex: tokens["elevation-modal"],
		width: "100%",
		height: "100%",
		justifyContent: "center",
		padding: tokens["space-base"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
}));

/** Covers a form while its data is loading. */
export function FormMask() {
	const styles = useStyles();
	const { t } = useTessalineI18n();
	return (
		<View accessible role="status" accessibilityLabel={t("loading")} style={styles.mask}>
			<ActivityIndicator />
		</View>
	);
}
