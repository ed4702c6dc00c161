import { useEffect } from "react";
import Animated, {
	cancelAnimation,
	Easing,
	useAnimatedStyle,
	useReducedMotion,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, { RadialGradient, Rect, Stop } from "react-native-svg";
import {
	type GradientBorderProps,
	getDrawingFrame,
	getRotatingOffset,
	getStillOffset,
	ROTATION_MS,
} from "./gradientBorderGeometry";

/** The gradient is drawn once and then only moved: redrawing it for each frame makes lists stutter. */
export function GradientBorder({ width, height, stops, animated }: GradientBorderProps) {
	const angle = useSharedValue(0);
	const isMotionReduced = useReducedMotion();
	const isRotating = animated && !isMotionReduced;
	useEffect(() => {
		if (!isRotating) return;
		angle.value = 0;
		angle.value = withRepeat(
			withTiming(2 * Math.PI, { duration: ROTATION_MS, easing: Easing.linear }),
			-1,
		);
		return () => cancelAnimation(angle);
	}, [isRotating, angle]);
	const stillOffset = getStillOffset(width, height);
	const offsetStyle = useAnimatedStyle(() => {
		const { x, y } = isRotating ? getRotatingOffset(angle.value, width, height) : stillOffset;
		return { transform: [{ translateX: x }, { translateY: y }] };
	});
	const { radius, ...frame } = getDrawingFrame(width, height);
	return (
		<Animated.View style={[{ position: "absolute", ...frame }, offsetStyle]}>
			<Svg width={frame.width} height={frame.height}>
				<RadialGradient id="AIGradientContainer" rx={radius} ry={radius}>
					{stops.map(({ color, offset }) => (
						<Stop key={offset} offset={offset} stopColor={color} />
					))}
				</RadialGradient>
				<Rect width="100%" height="100%" fill="url(#AIGradientContainer)" />
			</Svg>
		</Animated.View>
	);
}
