import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

export function LandingVideo() {
	return <View style={useStyles().ground} />;
}

const useStyles = buildThemedStyles((tokens) => ({
	ground: {
		position: "absolute",
		top: 0,
		right: 0,
		bottom: 0,
		left: 0,
		backgroundColor: tokens["color-blue"],
	},
}));
