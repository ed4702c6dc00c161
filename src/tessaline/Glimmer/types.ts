import type { DimensionValue } from "react-native";

export interface GlimmerProps {
	shape?: "rectangle" | "square" | "circle";
	size?: "small" | "base" | "large" | "larger" | "largest";
	width?: DimensionValue;
	/** In place of the height that `size` gives. */
	height?: number;
	testID?: string;
}
