import { useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { LENGTH, type LoopProps, type Moment, STILL, stateAt } from "./moments";

const prefersStillness = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

const toStyle = ({ y = 0, opacity = 1 }: Moment): ViewStyle => ({
	opacity,
	transform: `translateY(${y * 100}%)`,
});

/** Keyframes work only in a style sheet, not in an inline style. */
const play = (moments: readonly Moment[]) =>
	StyleSheet.create({
		loop: {
			animationKeyframes: Object.fromEntries(
				moments.map((moment) => [`${moment.at * 100}%`, toStyle(moment)]),
			),
			animationDuration: `${LENGTH}ms`,
			animationTimingFunction: "ease-in-out",
			animationIterationCount: "infinite",
		} as object,
	}).loop;

/** Plays the animation in a loop, by CSS. */
export function Loop({ moments, children }: LoopProps) {
	const [style] = useState(() =>
		prefersStillness() ? toStyle(stateAt(moments, STILL)) : play(moments),
	);
	return <View style={[StyleSheet.absoluteFill, style]}>{children}</View>;
}
