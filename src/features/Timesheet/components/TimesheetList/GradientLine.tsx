import { Platform, View, type ViewStyle } from "react-native";
import { useTessalineTheme } from "@/tessaline";
import type { FadingLine } from "./getLineTypeForTimeline";

/** A line that fades towards the end that lies outside the day. */
export function GradientLine({ lineType }: { lineType: FadingLine }) {
	const { tokens } = useTessalineTheme();
	const direction = lineType === "GRADIENT_FADE_TO_TOP" ? "to top" : "to bottom";
	const image = `linear-gradient(${direction}, ${tokens["color-border"]}, ${tokens["color-surface"]} 200%)`;
	// A CSS gradient: an SVG gradient needs an id, and would conflict with those of hidden screens in browsers.
	const fill = {
		[Platform.OS === "web" ? "backgroundImage" : "experimental_backgroundImage"]: image,
	};
	return <View testID="TimeLineFadingLine" style={[{ flex: 1, width: 2 }, fill as ViewStyle]} />;
}
