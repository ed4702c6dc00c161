/*
 * Drives a rotation with one animated value, looped on the native side from mount to unmount.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing, type ViewProps } from "react-native";
import { startUnlessMotionReduced } from "@/tessaline";

/** Rotates its content endlessly without re-rendering. Stands still if the user prefers reduced motion. */
export function SpinningView({ style, ...viewProps }: ViewProps) {
	// The ref keeps one value for the component's life, so a new render doesn't restart the turn.
	const rotation = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const endlessRotation = Animated.loop(
			Animated.timing(rotation, {
				toValue: 1,
				duration: 5000,
				easing: Easing.linear,
				useNativeDriver: true,
			}),
		);
		return startUnlessMotionReduced(endlessRotation);
	}, [rotation]);
	// The range spans 360 degrees, so the end looks like the start and the loop has no jump. After
	// 1250 ms the value is 0.25 and the angle 130 degrees.
	const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ["40deg", "400deg"] });
	return <Animated.View {...viewProps} style={[style, { transform: [{ rotate }] }]} />;
}
