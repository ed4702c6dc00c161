import { View, type ViewStyle } from "react-native";
import { buildThemedStyles, useTessalineTheme } from "@/tessaline";

interface GradientProps {
	position?: "start" | "end";
	width?: "wide" | "narrow";
}

/** A gradient that fades out the surface colour towards one side. */
export function useFade(to: "top" | "bottom" | "left" | "right"): ViewStyle {
	const { tokens } = useTessalineTheme();
	const surface = tokens["color-surface"];
	// For phones, "transparent" is a transparent black, which would turn the gradient grey.
	const image = `linear-gradient(to ${to}, ${surface}, ${surface}00)`;
	// The property has different names on phones and in browsers.
	return { backgroundImage: image, experimental_backgroundImage: image } as ViewStyle;
}

/** Fades out the edge of content that scrolls sideways. */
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
