import { StyleSheet, View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { useFreeSpace } from "@/tessaline";
import { colors, GRID } from "./images/scene";

const RATIO = GRID[0] / GRID[1];

/** Covers the screen in its own proportions, drawn from the top; what doesn't fit is cut off. */
export function Background({ shapes }: { shapes: readonly Shape[] }) {
	const window = useFreeSpace();
	const width = Math.max(window.width, window.height * RATIO);
	return (
		<View style={styles.screen} testID="modular-onboarding-bg">
			<Picture shapes={shapes} grid={GRID} width={width} height={width / RATIO} />
		</View>
	);
}

const styles = StyleSheet.create({
	screen: {
		...(StyleSheet.absoluteFill as object),
		alignItems: "center",
		overflow: "hidden",
		backgroundColor: colors.soil,
	},
});
