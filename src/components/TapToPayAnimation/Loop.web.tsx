import { useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import {
	type Keyframe,
	keyframeAt,
	LOOP_MS,
	type LoopProps,
	REDUCED_MOTION_TIME,
} from "./keyframes";

const prefersReducedMotion = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

const toStyle = ({ y = 0, opacity = 1 }: Keyframe): ViewStyle => ({
	opacity,
	transform: `translateY(${y * 100}%)`,
});

/** Keyframes work only in a style sheet, not in an inline style. */
const createLoopStyle = (keyframes: readonly Keyframe[]) =>
	StyleSheet.create({
		loop: {
			animationKeyframes: Object.fromEntries(
				keyframes.map((keyframe) => [`${keyframe.time * 100}%`, toStyle(keyframe)]),
			),
			animationDuration: `${LOOP_MS}ms`,
			animationTimingFunction: "ease-in-out",
			animationIterationCount: "infinite",
		} as object,
	}).loop;

/** Plays the animation in a loop, by CSS. */
export function Loop({ keyframes, children }: LoopProps) {
	const [style] = useState(() =>
		prefersReducedMotion()
			? toStyle(keyframeAt(keyframes, REDUCED_MOTION_TIME))
			: createLoopStyle(keyframes),
	);
	return <View style={[StyleSheet.absoluteFill, style]}>{children}</View>;
}
