/*
 * Turns its content with a CSS animation, so the browser does the work without any effect or timer
 * in JavaScript.
 */
import { StyleSheet, View, type ViewProps } from "react-native";

export const SpinningView = ({ style, ...rest }: ViewProps) => (
	<View {...rest} style={[style, styles.turning]} />
);

/**
 * The cast is needed because React Native's style types don't know the keyframes.
 */
const styles = StyleSheet.create({
	turning: {
		animationKeyframes: [
			{
				from: { transform: [{ rotate: "40deg" }] },
				to: { transform: [{ rotate: "400deg" }] },
			},
		],
		animationDuration: "5000ms",
		animationTimingFunction: "linear",
		animationIterationCount: "infinite",
	} as object,
});
