import Svg, { Path } from "react-native-svg";
import type { IconDrawingProps } from "./IconDrawing.types";

export const IconDrawing = ({
	path,
	size,
	strokeWidth,
	color,
	isFilled,
	testID,
}: IconDrawingProps) => (
	<Svg
		width={size}
		height={size}
		viewBox="0 0 24 24"
		testID={testID}
		accessibilityElementsHidden
		importantForAccessibility="no-hide-descendants"
	>
		<Path
			d={path}
			fill={isFilled ? color : "none"}
			stroke={color}
			strokeWidth={strokeWidth}
			strokeLinecap="round"
			strokeLinejoin="round"
		/>
	</Svg>
);
