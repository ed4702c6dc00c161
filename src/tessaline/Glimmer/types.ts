import type { DimensionValue } from "react-native";

export interface GlimmerProps {
	shape?: "rectangle" | "square" | "circle";
	size?: "small" | "base" | "large" | "larger" | "largest";
	width?: DimensionValue;
	/** Overrides the height set by `size`. */
	height?: number;
}
