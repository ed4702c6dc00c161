import type { DimensionValue } from "react-native";
import { Pulse } from "../platform/Pulse";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { GlimmerProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		backgroundColor: tokens["color-disabled--secondary"],
		borderRadius: tokens["radius-small"],
		maxWidth: "100%",
	},
	circle: { borderRadius: tokens["radius-circle"] },
}));

/** A grey placeholder for content that is loading. */
export function Glimmer({
	shape = "rectangle",
	size = "base",
	width,
	height,
	testID,
}: GlimmerProps) {
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const side = height ?? tokens[`space-${size}`];
	const isWide = shape === "rectangle";
	const across: DimensionValue = width ?? (isWide ? "100%" : side);
	return (
		<Pulse
			testID={testID}
			style={[
				styles.bar,
				shape === "circle" && styles.circle,
				{ width: across },
				isWide || width === undefined ? { height: side } : { aspectRatio: 1 },
			]}
			accessibilityElementsHidden
			importantForAccessibility="no-hide-descendants"
			aria-hidden
		/>
	);
}
