import { useEffect, useRef } from "react";
import { Animated, Easing, type ViewProps } from "react-native";
import { startUnlessMotionReduced } from "@/tessaline";

/** Rotates its content endlessly without re-rendering. Stands still if the user prefers reduced motion. */
export function SpinningView({ style, ...rest }: ViewProps) {
	const turn = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const loop = Animated.loop(
			Animated.timing(turn, {
				toValue: 1,
				duration: 5000,
				easing: Easing.linear,
				useNativeDriver: true,
			}),
		);
		return startUnlessMotionReduced(loop);
	}, [turn]);
	const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["40deg", "400deg"] });
	return <Animated.View {...rest} style={[style, { transform: [{ rotate }] }]} />;
}
