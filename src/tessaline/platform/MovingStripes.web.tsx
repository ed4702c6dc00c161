import { StyleSheet, View } from "react-native";
import { tokens } from "../theme";
import type { MovingStripesProps } from "./MovingStripes.types";
import { prefersReducedMotion } from "./prefersReducedMotion.web";

const appear = { from: { opacity: 0 }, to: { opacity: 1 } };

/** A browser animation, which continues while the app is busy. */
export function MovingStripes({ tile, width, testID }: MovingStripesProps) {
	const slide = {
		from: { transform: "translateX(0px)" },
		to: { transform: `translateX(${width}px)` },
	};
	const isStill = prefersReducedMotion();
	return (
		<View
			testID={testID}
			style={[
				StyleSheet.absoluteFill,
				{
					left: -width,
					backgroundImage: `url(${tile.uri})`,
					backgroundSize: `${width}px`,
					animationKeyframes: isStill ? [appear] : [appear, slide],
					animationDuration: `${tokens["timing-base"]}ms, ${tokens["timing-loading"]}ms`,
					animationDelay: `${tokens["timing-quick"]}ms, 0ms`,
					animationIterationCount: "1, infinite",
					animationTimingFunction: "linear",
					animationFillMode: "backwards, none",
				} as object,
			]}
		/>
	);
}
