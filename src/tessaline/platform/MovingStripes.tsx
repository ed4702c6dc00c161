import { useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { tokens } from "../theme";
import type { MovingStripesProps } from "./MovingStripes.types";
import { startUnlessMotionReduced } from "./startUnlessMotionReduced";

export function MovingStripes({ tile, width, testID }: MovingStripesProps) {
	const offset = useRef(new Animated.Value(0)).current;
	const opacity = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const animate = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
			Animated.timing(value, {
				toValue,
				duration,
				delay,
				easing: Easing.linear,
				useNativeDriver: true,
			});
		const slide = Animated.loop(animate(offset, width, tokens["timing-loading"]));
		const appear = animate(opacity, 1, tokens["timing-base"], tokens["timing-quick"]);
		appear.start();
		const stopSliding = startUnlessMotionReduced(slide);
		return () => {
			appear.stop();
			stopSliding();
		};
	}, [offset, opacity, width]);
	return (
		<Animated.Image
			testID={testID}
			source={tile}
			resizeMode="repeat"
			style={[
				StyleSheet.absoluteFill,
				{ left: -width, width: undefined, height: undefined },
				{ opacity, transform: [{ translateX: offset }] },
			]}
		/>
	);
}
