import { StyleSheet, View } from "react-native";
import { circle, Picture, type Shape } from "@/components/Picture";
import { useFreeSpace } from "@/tessaline";

const DOT_SPACING_PX = 18;
const DOT_RADIUS_PX = 1.25;

const SHADE_SIZE_PX = 480;
/** Circles above each other, so that it is darkest in the middle, behind the texts. */
const shadeCircles: Shape[] = Array.from({ length: 8 }, (_, index) => ({
	path: circle(SHADE_SIZE_PX / 2, SHADE_SIZE_PX / 2, SHADE_SIZE_PX / 2 - index * 23),
	fill: "#122B5718",
}));

/** The path of dots that cover the screen. */
function createDotPattern(width: number, height: number): string {
	const columnCount = Math.ceil(width / DOT_SPACING_PX);
	const rowCount = Math.ceil(height / DOT_SPACING_PX);
	const dots: string[] = [];
	for (let row = 0; row < rowCount; row++) {
		for (let column = 0; column < columnCount; column++) {
			const x = (column + 0.5) * DOT_SPACING_PX;
			const y = (row + 0.5) * DOT_SPACING_PX;
			dots.push(circle(x, y, DOT_RADIUS_PX));
		}
	}
	return dots.join("");
}

/** Between the film and the texts, which would be hard to read without it. */
export function DotsAndShade() {
	const { width, height } = useFreeSpace();
	return (
		<>
			<View style={styles.shade}>
				<Picture
					shapes={shadeCircles}
					grid={[SHADE_SIZE_PX, SHADE_SIZE_PX]}
					width={SHADE_SIZE_PX}
					height={SHADE_SIZE_PX}
				/>
			</View>
			<View style={StyleSheet.absoluteFill}>
				<Picture
					shapes={[{ path: createDotPattern(width, height), fill: "#FFFFFF55" }]}
					grid={[width, height]}
					width={width}
					height={height}
				/>
			</View>
		</>
	);
}

const styles = StyleSheet.create({
	shade: {
		...(StyleSheet.absoluteFill as object),
		alignItems: "center",
		justifyContent: "center",
	},
});
