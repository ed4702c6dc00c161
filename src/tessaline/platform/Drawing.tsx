import Svg, { Path } from "react-native-svg";
import type { DrawingProps } from "./Drawing.types";

export const Drawing = ({ path, side, stroke, color, filled, testID }: DrawingProps) => (
	<Svg
		width={side}
		height={side}
		viewBox="0 0 24 24"
		testID={testID}
		accessibilityElementsHidden
		importantForAccessibility="no-hide-descendants"
	>
		<Path
			d={path}
			fill={filled ? color : "none"}
			stroke={color}
			strokeWidth={stroke}
			strokeLinecap="round"
			strokeLinejoin="round"
		/>
	</Svg>
);
