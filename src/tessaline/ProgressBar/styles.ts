import { StyleSheet } from "react-native";
import { buildThemedStyles } from "../theme";

export const sizeStyles = StyleSheet.create({
	smaller: { height: 4 },
	small: { height: 8 },
	base: { height: 16 },
	stepped: { height: 10 },
});

export const useStyles = buildThemedStyles((tokens) => ({
	bar: { flexDirection: "row", width: "100%", marginVertical: tokens["space-smallest"] },
	inner: {
		position: "absolute",
		left: 0,
		top: 0,
		height: "100%",
		borderRadius: 100,
		backgroundColor: "rgba(255,255,255,0.3)",
	},
	step: { flex: 1, height: "100%", borderRadius: 100 },
	stepGap: { marginEnd: tokens["space-smaller"] },
	track: { backgroundColor: tokens["color-interactive--background"] },
	completedStep: { backgroundColor: tokens["color-interactive"] },
	stepInProgress: { backgroundColor: tokens["color-informative"] },
}));
