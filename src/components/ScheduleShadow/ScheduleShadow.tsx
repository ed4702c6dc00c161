import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** The edge of a bar that stays while what is below it scrolls. It takes no room. */
export const ScheduleShadow = () => <View pointerEvents="none" style={useStyles().shadow} />;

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
