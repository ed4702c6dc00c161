import { useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { startUnlessMotionReduced } from "@/tessaline";
import { easedRanges } from "@/utils/easedRanges";
import { LENGTH, type LoopProps, STILL } from "./moments";

/** Plays the animation in a loop. */
export function Loop({ moments, size, children }: LoopProps) {
	const time = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const loop = Animated.loop(
			Animated.timing(time, {
				toValue: 1,
				duration: LENGTH,
				easing: Easing.linear,
				useNativeDriver: true,
			}),
		);
		return startUnlessMotionReduced(loop, () => time.setValue(STILL));
	}, [time]);
	const times = moments.map(({ at }) => at);
	const follow = (values: number[]) =>
		time.interpolate(easedRanges(times, values, Easing.inOut(Easing.ease)));
	const translateY = follow(moments.map(({ y = 0 }) => y * size));
	const opacity = follow(moments.map((moment) => moment.opacity ?? 1));
	return (
		<Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ translateY }] }]}>
			{children}
		</Animated.View>
	);
}
