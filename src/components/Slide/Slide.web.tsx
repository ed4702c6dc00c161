import { View } from "react-native";
import type { SlideProps } from "./Slide.types";

/** Uses a CSS transition, which also runs while a new screen is being rendered. */
export const Slide = ({ x = 0, y = 0, duration, style, ...viewProps }: SlideProps) => (
	<View
		{...viewProps}
		style={[
			style,
			{
				transform: [{ translateX: x }, { translateY: y }],
				transitionProperty: "transform",
				transitionDuration: `${duration}ms`,
				transitionTimingFunction: "cubic-bezier(0.65, 0, 0.35, 1)",
			} as object,
		]}
	/>
);
