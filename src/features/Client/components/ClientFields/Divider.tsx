import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** The band between two cards of a form, also where the form lies on white. */
export function Divider() {
	const styles = useStyles();
	return <View style={styles.band} />;
}

const useStyles = buildThemedStyles((tokens) => ({
	band: { height: tokens["space-small"], backgroundColor: tokens["color-surface--background"] },
}));
