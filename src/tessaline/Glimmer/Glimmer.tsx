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
export function Glimmer({ shape = "rectangle", size = "base", width, height }: GlimmerProps) {
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const barHeight = height ?? tokens[`space-${size}`];
	const isRectangle = shape === "rectangle";
	const hasFixedRatio = !isRectangle && width !== undefined;
	const barWidth: DimensionValue = width ?? (isRectangle ? "100%" : barHeight);
	return (
		<Pulse
			style={[
				styles.bar,
				shape === "circle" && styles.circle,
				{ width: barWidth },
				hasFixedRatio ? { aspectRatio: 1 } : { height: barHeight },
			]}
			accessibilityElementsHidden
			importantForAccessibility="no-hide-descendants"
			aria-hidden
		/>
	);
}
