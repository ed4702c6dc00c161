import { View, type ViewStyle } from "react-native";
import { buildThemedStyles, useTessalineTheme } from "@/tessaline";

interface GradientProps {
	position?: "start" | "end";
	width?: "wide" | "narrow";
}

/** The colour of a surface, which runs out towards one side. */
export function useFade(to: "top" | "bottom" | "left" | "right"): ViewStyle {
	const { tokens } = useTessalineTheme();
	const surface = tokens["color-surface"];
	// To phones "transparent" is a kind of black: the way there would be grey.
	const image = `linear-gradient(to ${to}, ${surface}, ${surface}00)`;
	// Phones and browsers call it differently.
	return { backgroundImage: image, experimental_backgroundImage: image } as ViewStyle;
}

/** Lets what scrolls sideways fade out at the edge. */
export function Gradient({ position = "start", width = "wide" }: GradientProps) {
	const styles = useStyles();
	const fade = useFade(position === "start" ? "right" : "left");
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
