import { useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { tokens } from "../theme";
import type { MovingStripesProps } from "./MovingStripes.types";
import { startUnlessStill } from "./startUnlessStill";

export function MovingStripes({ tile, width, testID }: MovingStripesProps) {
	const offset = useRef(new Animated.Value(0)).current;
	const opacity = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const run = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
			Animated.timing(value, {
				toValue,
				duration,
				delay,
				easing: Easing.linear,
				useNativeDriver: true,
			});
		const slide = Animated.loop(run(offset, width, tokens["timing-loading"]));
		const appear = run(opacity, 1, tokens["timing-base"], tokens["timing-quick"]);
		appear.start();
		const stop = startUnlessStill(slide);
		return () => {
			appear.stop();
			stop();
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
