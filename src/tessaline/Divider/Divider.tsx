import { View } from "react-native";
import { buildThemedStyles } from "../theme";
import type { DividerProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	horizontal: { width: "100%", height: 1, borderBottomColor: tokens["color-border"] },
	vertical: { height: "100%", width: 1, borderRightColor: tokens["color-border"] },
	horizontalBase: { borderBottomWidth: tokens["border-base"], opacity: 1 },
	horizontalLarge: { borderBottomWidth: tokens["border-thick"], opacity: 0.875 },
	horizontalLarger: { borderBottomWidth: tokens["border-thicker"], opacity: 0.625 },
	horizontalLargest: { borderBottomWidth: tokens["border-thickest"], opacity: 0.375 },
	verticalBase: { borderRightWidth: tokens["border-base"], opacity: 1 },
	verticalLarge: { borderRightWidth: tokens["border-thick"], opacity: 0.875 },
	verticalLarger: { borderRightWidth: tokens["border-thicker"], opacity: 0.625 },
	verticalLargest: { borderRightWidth: tokens["border-thickest"], opacity: 0.375 },
}));

const sizeSuffixes = {
	base: "Base",
	large: "Large",
	larger: "Larger",
	largest: "Largest",
} as const;

export function Divider({
	size = "base",
	direction = "horizontal",
	testID = "Divider",
}: DividerProps) {
	const styles = useStyles();
	return (
		<View
			testID={testID}
			style={[styles[direction], styles[`${direction}${sizeSuffixes[size]}`]]}
		/>
	);
}
