import { useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { LENGTH, type LoopProps, type Moment, STILL, stateAt } from "./moments";

const prefersStillness = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

const toStyle = ({ y = 0, opacity = 1 }: Moment): ViewStyle => ({
	opacity,
	transform: `translateY(${y * 100}%)`,
});

/** Only a style sheet makes key frames, and not a style that stands alone. */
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

/** Plays the moments again and again; the browser moves it by itself. */
export function Loop({ moments, children }: LoopProps) {
	const [style] = useState(() =>
		prefersStillness() ? toStyle(stateAt(moments, STILL)) : play(moments),
	);
	return <View style={[StyleSheet.absoluteFill, style]}>{children}</View>;
}
