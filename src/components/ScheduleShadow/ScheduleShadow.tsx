import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** The shadow of a fixed bar above content that scrolls. It takes no space. */
export function ScheduleShadow() {
	const styles = useStyles();
	return <View pointerEvents="none" style={styles.shadow} />;
}

const useStyles = buildThemedStyles((tokens) => ({
	shadow: {
		position: "absolute",
		bottom: 0,
		left: 0,
		right: 0,
		height: 1,
		...tokens["shadow-low"],
	},
}));
