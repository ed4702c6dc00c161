import Svg, { Path } from "react-native-svg";
import type { PictureProps } from "./Picture.types";
import { usePaint } from "./usePaint";

/** A drawing of a few flat shapes. */
export function Picture({
	shapes,
	grid: [gridWidth, gridHeight],
	width,
	height,
	stretched = false,
	accessibilityLabel,
	testID,
}: PictureProps) {
	const paint = usePaint();
	return (
		<Svg
			width={width}
			height={height}
			viewBox={`0 0 ${gridWidth} ${gridHeight}`}
			preserveAspectRatio={stretched ? "none" : "xMidYMid meet"}
			testID={testID}
			accessible={Boolean(accessibilityLabel)}
			accessibilityRole="image"
			accessibilityLabel={accessibilityLabel}
			accessibilityElementsHidden={!accessibilityLabel}
			importantForAccessibility={accessibilityLabel ? "yes" : "no-hide-descendants"}
		>
			{shapes.map((shape, index) => (
				<Path key={index} d={shape.path} {...paint(shape)} />
			))}
		</Svg>
	);
}
