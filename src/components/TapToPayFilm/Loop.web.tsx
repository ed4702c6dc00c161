import { View, type ViewProps, type ViewStyle } from "react-native";
import { LENGTH, type Moment, STILL, stateAt } from "./moments";

const prefersStillness = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

const toStyle = ({ y = 0, opacity = 1 }: Moment): ViewStyle => ({
	opacity,
	transform: [{ translateY: y }],
});

/** Plays the moments again and again; the browser moves it by itself. */
export const Loop = ({ moments, style, ...rest }: ViewProps & { moments: readonly Moment[] }) => (
	<View
		{...rest}
		style={[
			style,
			prefersStillness()
				? toStyle(stateAt(moments, STILL))
				: ({
						animationKeyframes: Object.fromEntries(
							moments.map((moment) => [`${moment.at * 100}%`, toStyle(moment)]),
						),
						animationDuration: `${LENGTH}ms`,
						animationTimingFunction: "ease-in-out",
						animationIterationCount: "infinite",
					} as object),
		]}
	/>
);
