import { StyleSheet, View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { useFreeSpace } from "@/tessaline";
import { colors, GRID } from "./images/scene";

const [GRID_WIDTH, GRID_HEIGHT] = GRID;
const ASPECT_RATIO = GRID_WIDTH / GRID_HEIGHT;

/** Covers the screen in its own proportions, drawn from the top; what doesn't fit is cut off. */
export function Background({ shapes }: { shapes: readonly Shape[] }) {
	const freeSpace = useFreeSpace();
	const width = Math.max(freeSpace.width, freeSpace.height * ASPECT_RATIO);
	return (
		<View style={styles.screen} testID="modular-onboarding-bg">
			<Picture shapes={shapes} grid={GRID} width={width} height={width / ASPECT_RATIO} />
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
