import { useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { startUnlessMotionReduced } from "@/tessaline";
import { easedRanges } from "@/utils/easedRanges";
import { LOOP_MS, type LoopProps, REDUCED_MOTION_TIME } from "./keyframes";

/** Plays the animation in a loop. */
export function Loop({ keyframes, size, children }: LoopProps) {
	const timeValue = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const loop = Animated.loop(
			Animated.timing(timeValue, {
				toValue: 1,
				duration: LOOP_MS,
				easing: Easing.linear,
				useNativeDriver: true,
			}),
		);
		return startUnlessMotionReduced(loop, () => timeValue.setValue(REDUCED_MOTION_TIME));
	}, [timeValue]);
	const keyframeTimes = keyframes.map(({ time }) => time);
	const interpolateValues = (values: number[]) =>
		timeValue.interpolate(easedRanges(keyframeTimes, values, Easing.inOut(Easing.ease)));
	const translateY = interpolateValues(keyframes.map(({ y = 0 }) => y * size));
	const opacity = interpolateValues(keyframes.map((keyframe) => keyframe.opacity ?? 1));
	return (
		<Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ translateY }] }]}>
			{children}
		</Animated.View>
	);
}
