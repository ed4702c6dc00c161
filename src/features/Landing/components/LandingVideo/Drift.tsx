import { useEffect, useRef } from "react";
import { Animated, Easing, type ViewProps } from "react-native";
import { startUnlessStill } from "@/tessaline";
import { DRIFT, SLOWNESS } from "./drift";

const [{ translateX }, { translateY }] = DRIFT as [{ translateX: number }, { translateY: number }];

/** Moves its content slowly to and fro, without drawing it again. Not for people who want stillness. */
export function Drift({ style, ...rest }: ViewProps) {
	const progress = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const step = (toValue: number) =>
			Animated.timing(progress, {
				toValue,
				duration: SLOWNESS,
				easing: Easing.inOut(Easing.ease),
				useNativeDriver: true,
			});
		return startUnlessStill(Animated.loop(Animated.sequence([step(1), step(0)])));
	}, [progress]);
	const transform = [
		{ translateX: Animated.multiply(progress, translateX) },
		{ translateY: Animated.multiply(progress, translateY) },
	];
	return <Animated.View {...rest} style={[style, { transform }]} />;
}
