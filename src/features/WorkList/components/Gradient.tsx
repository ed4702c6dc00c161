import { View, type ViewStyle } from "react-native";
import { buildThemedStyles, useTessalineTheme } from "@/tessaline";

interface GradientProps {
	position?: "start" | "end";
	width?: "wide" | "narrow";
}

/** Lets what scrolls sideways fade out at the edge. */
export function Gradient({ position = "start", width = "wide" }: GradientProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const way = position === "start" ? "to right" : "to left";
	const surface = tokens["color-surface"];
	// To phones "transparent" is a kind of black: the way there would be grey.
	const image = `linear-gradient(${way}, ${surface}, ${surface}00)`;
	// Phones and browsers call it differently.
	const fade = { backgroundImage: image, experimental_backgroundImage: image } as ViewStyle;
	return (
		<View pointerEvents="none" style={[styles.strip, styles[position], styles[width], fade]} />
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	strip: { position: "absolute", top: 0, bottom: 0 },
	start: { left: 0 },
	end: { right: 0 },
	wide: { width: tokens["space-base"] },
	narrow: { width: tokens["space-small"] },
}));
